/** Wide enough for every place that shows it, also on fine screens. */
const sideLength = 512;

/**
 * The middle of a picture file as a small square one: its bytes hold nothing else of the file, such as the place where
 * it was taken. Fails for what is no picture.
 */
export async function shrinkPhoto(file: Blob): Promise<number[]> {
  const address = URL.createObjectURL(file);
  try {
    const photo = new Image();
    photo.src = address;
    await photo.decode();
    const smaller = await drawMiddle(photo);
    return Array.from(new Uint8Array(await smaller.arrayBuffer()));
  } finally {
    URL.revokeObjectURL(address);
  }
}

function drawMiddle(photo: HTMLImageElement): Promise<Blob> {
  const { naturalWidth: width, naturalHeight: height } = photo;
  const middle = Math.min(width, height);
  const side = Math.min(middle, sideLength);
  const canvas = document.createElement('canvas');
  canvas.width = side;
  canvas.height = side;
  const pen = canvas.getContext('2d')!;
  pen.imageSmoothingQuality = 'high';
  // Behind what is transparent.
  pen.fillStyle = '#fff';
  pen.fillRect(0, 0, side, side);
  pen.drawImage(photo, (width - middle) / 2, (height - middle) / 2, middle, middle, 0, 0, side, side);
  return new Promise((resolve, reject) => {
    const keep = (blob: Blob | null) => (blob ? resolve(blob) : reject(new Error('the photo has no size')));
    canvas.toBlob(keep, 'image/jpeg', 0.85);
  });
}
