import type { ComponentType } from 'preact';
import type { PictureProps } from '../../lazyPicture';

/** By the name of the file, which is the game's. */
export default import.meta.glob<ComponentType<PictureProps>>('./*.tsx', { eager: true, import: 'default' });
