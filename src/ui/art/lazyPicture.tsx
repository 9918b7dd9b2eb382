import type { ComponentType } from 'preact';
import { lazyPart } from '../lazyPart';

export interface PictureProps {
  width?: number | string;
  height?: number | string;
}

export type PictureLoader = () => Promise<{ default: ComponentType<PictureProps> }>;

export const lazyPicture = (load: PictureLoader) => lazyPart(load);
