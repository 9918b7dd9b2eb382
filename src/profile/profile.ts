import { asCount, asText, isRecord, listOf, oneOf, type Reader } from '../base/read';
import { stored } from '../data/store';

const genders = ['female', 'male', 'nonBinary', 'preferNotToSay'] as const;
export type Gender = (typeof genders)[number];

const ageRanges = [
  'under16',
  'age16to17',
  'age18to24',
  'age25to34',
  'age35to44',
  'age45to60',
  'age60plus',
] as const;
export type AgeRange = (typeof ageRanges)[number];

const imageSources = ['assets', 'gallery', 'none'] as const;

/** What the user says about themselves, as it is kept. */
export interface UserProfile {
  readonly profileImageSourceTypEnum: (typeof imageSources)[number];
  readonly assetImagePath: string;
  readonly gender: Gender;
  readonly age: AgeRange | null;
  /** The bytes of an image file. */
  readonly galleryImageBytes: readonly number[] | null;
  readonly userName: string;
}

const defaultUserName = 'VimzoPlayer5678';

const defaultProfile: UserProfile = {
  profileImageSourceTypEnum: 'none',
  assetImagePath: 'assets/images/profile_avatars/avatar_empty.webp',
  gender: 'preferNotToSay',
  age: null,
  galleryImageBytes: null,
  userName: defaultUserName,
};

/** A field that can't be read costs only itself. */
const asProfile: Reader<UserProfile> = value =>
  isRecord(value)
    ? {
        profileImageSourceTypEnum: oneOf(imageSources)(value.profileImageSourceTypEnum) ?? 'none',
        assetImagePath: asText(value.assetImagePath) ?? defaultProfile.assetImagePath,
        gender: oneOf(genders)(value.gender) ?? 'preferNotToSay',
        age: oneOf(ageRanges)(value.age) ?? null,
        galleryImageBytes: listOf(asCount)(value.galleryImageBytes) ?? null,
        userName: asText(value.userName) ?? defaultUserName,
      }
    : undefined;

const entry = stored('prBox', 'prKey', defaultProfile, asProfile);

export const profile = {
  /** Reads like a signal. */
  get value(): UserProfile {
    return entry.value;
  },
  /** Changes these fields and leaves all others as they are, even if two changes come at once. */
  update(fields: Partial<UserProfile>): void {
    entry.update(current => ({ ...current, ...fields }));
  },
};
