import type { Picture } from '../profile';

/** A photo that was tried and dropped again isn't kept. */
export function chosenFields({ profileImageSourceTypEnum, assetImagePath, galleryImageBytes }: Picture) {
  return profileImageSourceTypEnum === 'gallery'
    ? { profileImageSourceTypEnum, galleryImageBytes }
    : { profileImageSourceTypEnum, assetImagePath };
}
