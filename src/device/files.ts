/** The browser may ask for the file a moment after the tap. */
const keptFor = 60_000;

/** Puts a copy among the device's downloads. */
export function download(file: File, name: string): void {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(file);
  link.download = name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), keptFor);
}

export const canShareFile = (file: File): boolean => navigator.canShare?.({ files: [file] }) ?? false;
