import { type Signal, signal } from '@preact/signals';
import { useEffect } from 'preact/hooks';
import { PopupContent } from '../../ui/popups/PopupContent';
import { openPopup } from '../../ui/popups/stack';
import { useScope } from '../../ui/useScope';
import type { OpenNetwork, ShownAdKind } from '../network';

/** `broken` ads fail when they are to be shown, `silent` ones never answer. */
export const practiceManners = ['shown', 'missing', 'broken', 'silent'] as const;
export type PracticeManner = (typeof practiceManners)[number];

/** In seconds. */
const length = 5;

/** For development and tests: a network whose ads behave like this. */
export const practiceNetwork =
  (manner: PracticeManner): OpenNetwork =>
  async () => ({
    async load(kind) {
      if (manner === 'missing') throw new Error('no ad to practise with');
      return {
        advertiser: 'practice',
        async show() {
          if (manner === 'broken') throw new Error('an ad to practise failures with');
          if (manner === 'silent') return new Promise(() => {});
          return { closed: play(kind) };
        },
      };
    },
  });

export default practiceNetwork('shown');

async function play(kind: ShownAdKind): Promise<boolean> {
  const left = signal(length);
  await openPopup(close => <PracticeAd kind={kind} left={left} onClose={() => close()} />, {
    testId: 'practiceAd',
  });
  return left.peek() === 0;
}

interface Props {
  kind: ShownAdKind;
  left: Signal<number>;
  onClose: () => void;
}

function PracticeAd({ kind, left, onClose }: Props) {
  const scope = useScope();
  useEffect(() => {
    scope.every(1000, () => {
      left.value = Math.max(0, left.peek() - 1);
    });
  }, []);
  return (
    <PopupContent
      name="practiceAd"
      picture={left.value}
      title="Practice Ad"
      text={kind === 'rewarded' ? 'Watch it to its end for the reward.' : 'It can be closed at any time.'}
      primary={{ label: left.value > 0 ? 'Close Early' : 'Done', onClick: onClose }}
    />
  );
}
