import type { UserProfile } from '../profile';

/** What a profile says of its picture. */
export type Picture = Pick<UserProfile, 'profileImageSourceTypEnum' | 'assetImagePath' | 'galleryImageBytes'>;

/** A photo that was tried and dropped again isn't kept. */
export function chosenFields({ profileImageSourceTypEnum, assetImagePath, galleryImageBytes }: Picture) {
  return profileImageSourceTypEnum === 'gallery'
    ? { profileImageSourceTypEnum, galleryImageBytes }
    : { profileImageSourceTypEnum, assetImagePath };
}
