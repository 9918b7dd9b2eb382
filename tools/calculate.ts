/** The result of "7 x 13 + 3 x 13 = ?". Anything after the equals sign is ignored. */
export const calculate = (question: string): number =>
  Function(`return ${question.split(' =')[0]!.replaceAll('x', '*')}`)();
