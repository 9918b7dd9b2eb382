import type { CSSProperties } from 'preact';
import { formatNumber, t } from '../../data/texts';
import { Vimzo } from '../../ui/art/vimzo/Vimzo';
import { FilledText } from '../../ui/FilledText';
import { FitText, useFitGroup } from '../../ui/FitText';
import css from './BellCurve.module.css';
import { type IqLevel, iqLevels, levelLooks } from './levels';
import { Glass, Section } from './Section';

/* The scale runs from 55 to 200; its levels are 30 wide, and the last one ends with it. */
const [start, end] = [55, 200];
const edges = [85, 115, 145, 175];
const shareOf = (score: number) => (score - start) / (end - start);
/** The curve's height at a score, from 0 to 1 at its top. */
const heightOf = (score: number) => Math.exp(-((score - 130) ** 2) / (2 * 27 ** 2));

/* Two units of the drawing for each point of the scale. */
const [width, height, peak] = [290, 168, 134];
const pointAt = (score: number) =>
  `${((score - start) * 2).toFixed(1)} ${(height - peak * heightOf(score)).toFixed(1)}`;
const curve = (from: number, to: number) =>
  `M${Array.from({ length: to - from + 1 }, (_, i) => pointAt(from + i)).join('L')}`;
const hill = curve(start, end);

interface Props {
  score: number;
  level: IqLevel;
}

/** Where a score lies on the test's own scale: Vimzo stands there on the hill. */
export function BellCurve({ score, level }: Props) {
  const { color, place } = levelLooks[level];
  return (
    <Section title={t('iqTestResultScreenBellCurveTitle')} titleTestId="iqTestResultBellCurveTitle">
      <Glass class={css.card}>
        <Chart score={score} color={color} />
        <p data-testid="iqTestResultBellCurveDescription">
          <FilledText
            text="iqTestResultScreenBellCurveDescription"
            values={{
              abv: t('iqTestResultScreenBellCurveAbove'),
              percentile: <b style={{ color }}>{formatNumber(place / 100, { style: 'percent' })}</b>,
            }}
          />
        </p>
      </Glass>
    </Section>
  );
}

function Chart({ score, color }: { score: number; color: string }) {
  const labels = useFitGroup();
  const band = edges.filter(edge => score >= edge).length;
  const isOnScale = score >= start && score <= end;
  const [x, top] = [(score - start) * 2, height - peak * heightOf(score)];
  const place = { '--x': shareOf(score), '--y': (height - top) / height } as CSSProperties;
  return (
    <div class={css.chart} style={place}>
      <div class={css.bands}>
        {[...iqLevels].reverse().map((name, i) => (
          <FitText
            key={name}
            class={i === band ? css.own : ''}
            maxLines={2}
            group={labels}
            testId={`iqTestResultBellCurveRange${i}`}
          >
            {t(`iqTestResultEnum${name}BellCurveChartDefinition`)}
          </FitText>
        ))}
      </div>
      <div class={css.plot}>
        <svg viewBox={`0 0 ${width} ${height}`} aria-hidden="true">
          <linearGradient id="hill" x2="0" y2="1">
            <stop stop-color="#b98cf7" />
            <stop offset="1" stop-color="#6a49c0" />
          </linearGradient>
          {edges.map(edge => (
            <path
              key={edge}
              d={`M${(edge - start) * 2} 0V${height}`}
              stroke="#fff"
              stroke-opacity=".18"
              stroke-width="1.5"
              stroke-dasharray="6 6"
            />
          ))}
          <path d={`${hill}V${height}H0z`} fill="url(#hill)" />
          <path d={`${curve(115, 145)}V${height}H120z`} fill="#fff" opacity=".2" />
          <path
            d={hill}
            fill="none"
            stroke="#efe2ff"
            stroke-width="7"
            stroke-linecap="round"
            stroke-linejoin="round"
          />
          <path d={`M0 ${height}H${width}`} stroke="#2d1d6c" stroke-width="3" stroke-linecap="round" />
          {isOnScale && (
            <>
              <path d={`M${x} ${top}V${height}`} stroke={color} stroke-width="2.5" stroke-dasharray="6 6" />
              <circle cx={x} cy={top} r="6" fill="#0d0e31" stroke={color} stroke-width="3" />
            </>
          )}
        </svg>
        <div class={css.mark}>
          <Vimzo pose="cheer" size={58} calm />
          <span
            class={`${css.bubble} ${score >= 130 ? css.left : ''}`}
            style={{ background: color }}
            data-testid="iqTestResultBellCurveScore"
          >
            {formatNumber(score)}
          </span>
        </div>
      </div>
      <div class={css.axis}>
        {[start, ...edges, end].map(value => (
          <span
            key={value}
            style={{ left: `${shareOf(value) * 100}%` }}
            data-testid={`iqTestResultBellCurveAxisValue${value}`}
          >
            {formatNumber(value)}
          </span>
        ))}
      </div>
      <p class={css.middle} data-testid="iqTestResultBellCurvePopulationAverage">
        {t('iqTestResultScreenBellCurvePopulationAvg')}
      </p>
    </div>
  );
}
