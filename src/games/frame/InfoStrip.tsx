import { useComputed } from '@preact/signals';
import { formatNumber, localizedDigits, t } from '../../data/texts';
import { Icon } from '../../ui/art/icons/Icon';
import { FilledText } from '../../ui/FilledText';
import { isRoundGame } from '../facts';
import type { GameController } from '../session/GameController';
import css from './InfoStrip.module.css';
import { formatTimeLeft, isTimeShort } from './time';

/** Level or round, time, lives and score: those that the game has. */
export function InfoStrip({ session }: { session: GameController }) {
  const { rules, secondsLeft, phase } = session;
  const isWarning = useComputed(
    () => rules.timeLimit !== undefined && phase.value === 'playing' && isTimeShort(secondsLeft.value),
  );
  return (
    <div class={css.strip} data-warning={isWarning.value || undefined}>
      <Progress session={session} />
      {rules.timeLimit !== undefined && <Time session={session} />}
      {rules.lives !== undefined && <Lives session={session} atStart={rules.lives} />}
      <Score session={session} />
    </div>
  );
}

interface Props {
  session: GameController;
}

function Progress({ session: { game, levelIndex, roundIndex, totalRounds } }: Props) {
  const number = (value: number) => localizedDigits(String(value));
  const level = <FilledText text="gameHeaderLevel" values={{ level: <b>{number(levelIndex + 1)}</b> }} />;
  if (!isRoundGame(game)) return <span class={`${css.cell} ${css.words}`}>{level}</span>;
  const values = { currentRound: <b>{number(roundIndex.value + 1)}</b>, totalRounds: number(totalRounds) };
  return (
    <span class={`${css.cell} ${css.words}`}>
      <span class={css.level}>{level}</span>
      <FilledText text="gameHeaderRound" values={values} />
    </span>
  );
}

function Time({ session: { secondsLeft } }: Props) {
  return (
    <span class={css.cell} role="timer" data-testid="timeLeft">
      <b class={css.time} dir="ltr" data-tireless>
        {localizedDigits(formatTimeLeft(secondsLeft.value))}
      </b>
    </span>
  );
}

function Lives({ session, atStart }: Props & { atStart: number }) {
  const lives = Math.max(0, session.lives.value);
  return (
    <span class={css.cell} role="img" aria-label={t('gameHeaderLives', { lives })}>
      {Array.from({ length: atStart }, (_, i) => (
        <Icon key={i} name={i < lives ? 'lifeFull' : 'lifeEmpty'} class={i < lives ? css.life : css.lost} />
      ))}
    </span>
  );
}

function Score({ session }: Props) {
  return (
    <span class={`${css.cell} ${css.words}`} data-testid="score_key">
      <FilledText text="gameHeaderScore" values={{ score: <b>{formatNumber(session.score.value)}</b> }} />
      <ScorePop session={session} />
    </span>
  );
}

/** The points just won or lost, rising from the score. */
function ScorePop({ session }: Props) {
  const change = session.scoring.lastChange.value;
  if (!change) return null;
  return (
    <span
      key={change.id}
      class={css.pop}
      data-gain={change.delta > 0}
      data-testid="scorePop"
      aria-hidden="true"
    >
      {localizedDigits(`${change.delta > 0 ? '+' : '−'}${Math.abs(change.delta)}`)}
    </span>
  );
}
