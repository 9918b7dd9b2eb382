import { asCount, asText, isRecord, listOf, oneOf, type Reader } from '../base/read';
import { change, type Entries, stored } from '../data/store';

const genders = ['female', 'male', 'nonBinary', 'preferNotToSay'] as const;
export type Gender = (typeof genders)[number];

export const ageRanges = [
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

/** What a profile says of its picture. */
export type Picture = Pick<UserProfile, 'profileImageSourceTypEnum' | 'assetImagePath' | 'galleryImageBytes'>;

export const defaultUserName = 'VimzoPlayer5678';

/** The pictures to choose from, as profiles name them. */
export const avatarPaths: readonly string[] = Array.from(
  { length: 9 },
  (_, i) => `assets/images/profile_avatars/vimzo/avatar_vimzo_${i + 1}.webp`,
);

export const defaultProfile: UserProfile = {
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
        // Earlier profiles name their pictures as .png.
        assetImagePath: (asText(value.assetImagePath) ?? defaultProfile.assetImagePath).replace(
          /\.png$/,
          '.webp',
        ),
        gender: oneOf(genders)(value.gender) ?? 'preferNotToSay',
        age: value.age ? (oneOf(ageRanges)(value.age) ?? 'age25to34') : null,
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
  update(fields: Partial<UserProfile>): Promise<void> {
    return change(entries => profile.put(entries, fields));
  },
  /** The same, as a part of a larger change. */
  put(entries: Entries, fields: Partial<UserProfile>): void {
    entries.set(entry, { ...entries.get(entry), ...fields });
  },
};

export const isDefaultUserName = (name: string): boolean => name.trim() === defaultUserName;

/** Whether the user has given themselves a face or a name. */
export const isProfileSetUp = ({ profileImageSourceTypEnum, userName }: UserProfile): boolean =>
  profileImageSourceTypEnum !== 'none' || !isDefaultUserName(userName);

/** A name as it is kept: without blanks around it. Undefined where there is nothing to be seen. */
export function readName(typed: string): string | undefined {
  return /[\p{L}\p{N}\p{P}\p{S}]/u.test(typed) ? typed.trim() : undefined;
}
