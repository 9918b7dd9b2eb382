/** Where the picture of an emoji lies among all others. */
export const pictureFile = (emoji: string): string =>
  `${Array.from(emoji, character => character.codePointAt(0)!.toString(16)).join('-')}.svg`;
