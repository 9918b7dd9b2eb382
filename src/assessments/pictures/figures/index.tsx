import * as shapes from './shapes';

/** What fills a cell or an option: 100 units wide and high, around 0, 0. */
export type Figure = shapes.Shapes;

const looks = { shapes };

export const DrawFigure = ({ figure }: { figure: Figure }) => {
  const { Draw } = looks[figure.type];
  return <Draw {...figure} />;
};

export const tellFigure = (figure: Figure): string => looks[figure.type].tell(figure).join(', ');
