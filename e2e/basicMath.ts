/** The answer to a question of the board, as its button shows it. */
export function solve(question: string): string {
  const [a, operator, b] = question.split(' ');
  const [x, y] = [Number(a), Number(b)];
  return String({ '+': x + y, '-': x - y, x: x * y, '/': x / y }[operator!]);
}
