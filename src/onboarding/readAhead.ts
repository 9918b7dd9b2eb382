let pagesRead = 0;

/** The page itself greets new users, who may have read on before the app was there. */
export function noteReadAhead(pages: number): void {
  pagesRead = pages;
}

/** Once: later the store knows how far they are. */
export function takeReadAhead(): number {
  const pages = pagesRead;
  pagesRead = 0;
  return pages;
}
