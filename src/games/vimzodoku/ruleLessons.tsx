import type { RuleLesson } from '../session/definition';
import { RulePicture } from './RulePicture';
import { vimzodokuRules } from './rules';
import { tooltipTexts } from './showRule';

/** The first board is solved by the player, so the way to play is told rule by rule. */
export const ruleLessons: readonly RuleLesson[] = vimzodokuRules.map(rule => ({
  text: tooltipTexts[rule],
  Picture: () => <RulePicture rule={rule} plays />,
}));
