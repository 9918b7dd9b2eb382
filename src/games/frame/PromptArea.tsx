import type { ReadonlySignal } from '@preact/signals';
import { asNumber } from '../../base/read';
import { gameUIConfig } from '../../config/levels';
import { isTextKey, t } from '../../data/texts';
import { FitText } from '../../ui/FitText';
import type { GameController } from '../session/GameController';
import { isTutorialLevel } from '../session/openSession';
import css from './PromptArea.module.css';

interface Props {
  session: GameController;
  /** Whether the player has touched the board since it became theirs. */
  hasPlayed: ReadonlySignal<boolean>;
}

/** The line above the board that says what happens or what to do. It keeps its height, so the board never jumps. */
export function PromptArea({ session, hasPlayed }: Props) {
  const isLesson = isLessonLevel(session);
  if (!isLesson && !showsInstruction(session)) return null;
  const line = lineOf(session, isLesson, hasPlayed.value);
  return (
    <div class={css.area} aria-live="polite" data-testid="gamePrompt">
      {line?.text && (
        <p key={line.kind} class={css.prompt} data-kind={line.kind}>
          <FitText maxLines={2}>{line.text}</FitText>
        </p>
      )}
    </div>
  );
}

type Line = { kind: 'tutorial' | 'action' | 'tutorialText' | 'instruction'; text: string | undefined };

function lineOf(session: GameController, isLesson: boolean, hasPlayed: boolean): Line | undefined {
  const { tutorial, game, definition, roundIndex, phase } = session;
  const round = session.openRound.value?.round;
  if (!round || phase.value === 'preparing') return undefined;
  if (tutorial.isRunning.value) {
    const said = tutorial.text.value;
    if (said) return { kind: 'tutorialText', text: said };
    if (!tutorial.isPlayersTurn.value) return { kind: 'tutorial', text: t('tutorialPrompt') };
  }
  if (
    phase.value !== 'won' &&
    isLesson &&
    !hasPlayed &&
    roundIndex.value < 2 &&
    !definition.isShowing?.(round)
  )
    return { kind: 'action', text: t('tutorialPromptAction') };
  if (showsInstruction(session)) return { kind: 'instruction', text: definition.prompt?.(round) };
  const rule = `${game}TutorialText`;
  return { kind: 'tutorialText', text: isTextKey(rule) ? t(rule) : undefined };
}

function isLessonLevel(session: GameController): boolean {
  const { tutorial, speaksItself } = session.definition;
  return tutorial !== undefined && !speaksItself && isTutorialLevel(session);
}

/** Some games stop telling once the player must know. */
function showsInstruction({ definition, game, levelIndex }: GameController): boolean {
  const lastLevel = asNumber(gameUIConfig.value[game].instructionLevelThreshold) ?? Number.POSITIVE_INFINITY;
  return definition.prompt !== undefined && levelIndex + 1 <= lastLevel;
}
