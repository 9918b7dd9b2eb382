import { avatarPaths, type UserProfile } from '../profile';

/** What a profile says of its picture. */
export type Picture = Pick<UserProfile, 'profileImageSourceTypEnum' | 'assetImagePath' | 'galleryImageBytes'>;

/** What events call it: the place of a Vimzo among the nine, "gallery" for a photo. */
export function pictureOption(picture: Picture): string | undefined {
  const { profileImageSourceTypEnum: source, assetImagePath, galleryImageBytes } = picture;
  if (source === 'assets') return avatarOption(assetImagePath);
  return source === 'gallery' && galleryImageBytes ? 'gallery' : undefined;
}

export function avatarOption(path: string): string {
  const index = avatarPaths.indexOf(path);
  return String(index < 0 ? avatarPaths.length : index);
}

/** A photo that was tried and dropped again isn't kept. */
export function chosenFields({ profileImageSourceTypEnum, assetImagePath, galleryImageBytes }: Picture) {
  return profileImageSourceTypEnum === 'gallery'
    ? { profileImageSourceTypEnum, galleryImageBytes }
    : { profileImageSourceTypEnum, assetImagePath };
}
