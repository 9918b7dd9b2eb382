/** "sudoku" → "Sudoku", for names that are joined from others. */
export const capitalise = <Name extends string>(name: Name) =>
  `${name.charAt(0).toUpperCase()}${name.slice(1)}` as Capitalize<Name>;
