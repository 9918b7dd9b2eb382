import { useEffect, useMemo } from 'preact/hooks';
import { formatNumber, localizedDigits, t } from '../../data/texts';
import { Icon } from '../../ui/art/icons/Icon';
import { Confetti } from '../../ui/art/motion/Confetti';
import { ScoreCoin } from '../../ui/art/motion/ScoreCoin';
import { Vimzo } from '../../ui/art/vimzo/Vimzo';
import { vibrate } from '../../ui/sound/vibrate';
import { logLevelCompleteView } from '../session/events';
import type { GameController } from '../session/GameController';
import { isLaunchedFromHome } from '../session/launch';
import type { Play } from '../session/play';
import { reportChallenge } from './challenge';
import { EndButton, EndCard, EndPanel } from './EndCard';
import { goOn } from './onward';
import css from './ResultPanel.module.css';
import { ResultSequence } from './ResultSequence';
import { formatTimeLeft } from './time';

interface Props {
  play: Play;
  session: GameController;
}

/** A finished level: confetti, then what it brought and the way on. */
export function ResultPanel({ play, session }: Props) {
  const { scope, launch, result } = session;
  const continuesAlone = !isLaunchedFromHome(launch) && !launch.isSourceOnboarding;
  const sequence = useMemo(
    () =>
      new ResultSequence(scope, {
        continuesAlone,
        onContinue: secondsLeft => goOn(play, session, secondsLeft),
      }),
    [],
  );
  useEffect(() => {
    session.playSound('levelComplete');
    vibrate('medium');
    logLevelCompleteView(session);
  }, []);
  return (
    <EndPanel
      picture={
        <>
          <Confetti />
          <Vimzo pose="cheer" size={173} class={css.mascot} />
        </>
      }
      onPointerDown={() => sequence.showCard()}
      class={css.panel}
      testId="levelResult"
    >
      {sequence.isCardShown.value && (
        <EndCard title={t('gameResultSuccessTitle')}>
          <dl class={css.figures}>
            <Figure name={t('gameIntroScore')}>
              <ScoreCoin size={30} />
              <span data-testid="resultScore">{formatNumber(result.scoreV2 ?? 0)}</span>
            </Figure>
            {result.accuracy && (
              <Figure name={t('gameResultAccuracy')}>
                {localizedDigits(`${result.accuracy.slice(1)}%`)}
              </Figure>
            )}
          </dl>
          <GoOn session={session} sequence={sequence} continuesAlone={continuesAlone} />
        </EndCard>
      )}
    </EndPanel>
  );
}

function Figure({ name, children }: { name: string; children: preact.ComponentChildren }) {
  return (
    <div>
      <dt>{name}</dt>
      <dd>{children}</dd>
    </div>
  );
}

interface GoOnProps {
  session: GameController;
  sequence: ResultSequence;
  continuesAlone: boolean;
}

function GoOn({ session, sequence, continuesAlone }: GoOnProps) {
  useEffect(() => {
    session.scope.after(400, () => void reportChallenge(session));
  }, []);
  return (
    <>
      <EndButton
        onClick={() => sequence.continue()}
        trailing={continuesAlone && <Icon name="arrowRight" class={css.arrow} />}
        testId="resultContinueButton"
      >
        {t(continuesAlone ? 'gameResultButtonPositive' : 'gamePauseContinue')}
      </EndButton>
      {continuesAlone && <Countdown sequence={sequence} />}
    </>
  );
}

function Countdown({ sequence }: { sequence: ResultSequence }) {
  const time = formatTimeLeft(sequence.countdown.value).replaceAll(' ', '');
  return (
    <p class={css.countdown} data-testid="resultCountdown">
      {t('gameResultSuccessNextLevel', { time })}
    </p>
  );
}
