/** A small thing on the coloured picture: filled, or a stroke where it has a width. */
export interface PaintMark {
  d: string;
  colour: string;
  width?: number;
  opacity?: number;
}

/** An area whose border runs along the outline; its marks end there too. */
export interface PaintArea {
  border: string;
  colour: string;
  shade?: string;
  marks?: PaintMark[];
}

export type PaintLayer = PaintArea | PaintMark;

/** What is stored of a picture: the line to trace and, over it, the colours, from back to front. */
export interface PictureData {
  outline: string;
  paint: PaintLayer[];
}
