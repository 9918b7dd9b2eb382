import type { ComponentType } from 'preact';
import Abacus from '~icons/fluent-emoji-flat/abacus';
import Palette from '~icons/fluent-emoji-flat/artist-palette';
import Scales from '~icons/fluent-emoji-flat/balance-scale';
import Brain from '~icons/fluent-emoji-flat/brain';
import Bullseye from '~icons/fluent-emoji-flat/bullseye';
import Dividers from '~icons/fluent-emoji-flat/card-index-dividers';
import Compass from '~icons/fluent-emoji-flat/compass';
import Eye from '~icons/fluent-emoji-flat/eye';
import Eyes from '~icons/fluent-emoji-flat/eyes';
import FramedPicture from '~icons/fluent-emoji-flat/framed-picture';
import Lightning from '~icons/fluent-emoji-flat/high-voltage';
import LightBulb from '~icons/fluent-emoji-flat/light-bulb';
import Magnifier from '~icons/fluent-emoji-flat/magnifying-glass-tilted-left';
import Cartwheel from '~icons/fluent-emoji-flat/person-cartwheeling';
import Telescope from '~icons/fluent-emoji-flat/telescope';
import type { GameId } from '../../base/games';
import type { TextKey } from '../../data/texts';

interface SkillLook {
  title: TextKey;
  /** For the skills of games whose introduction has room for it. */
  description?: TextKey;
  Picture: ComponentType<{ class?: string }>;
}

const looks = {
  quickArithmeticSkills: { title: 'gameIntroBenefitsQuickArithmeticSkills', Picture: Abacus },
  accurateEstimations: { title: 'gameIntroBenefitsAccurateEstimations', Picture: Scales },
  widerAwareness: { title: 'gameIntroBenefitsWiderAwareness', Picture: Eyes },
  cognitiveProcessing: { title: 'gameIntroBenefitsFasterCognitiveProcessing', Picture: Lightning },
  creativeThinking: { title: 'gameIntroBenefitsCreativeThinking', Picture: Palette },
  decisionMaking: {
    title: 'gameIntroBenefitsDecisionMaking',
    description: 'gameIntroBenefitsDecisionMakingDesc',
    Picture: Compass,
  },
  intenseFocus: { title: 'gameIntroBenefitsIntenseFocus', Picture: Bullseye },
  improvedMemory: { title: 'gameIntroBenefitsImprovedMemory', Picture: Brain },
  mentalFlexibility: {
    title: 'gameIntroBenefitsIncreasedMentalFlexibility',
    description: 'gameIntroBenefitsMentalFlexibilityDesc',
    Picture: Cartwheel,
  },
  problemSolving: {
    title: 'gameIntroBenefitsProblemSolving',
    description: 'gameIntroBenefitsProblemSolvingDesc',
    Picture: LightBulb,
  },
  visualProcessing: {
    title: 'gameIntroBenefitsVisualProcessing',
    description: 'gameIntroBenefitsVisualProcessingDesc',
    Picture: Eye,
  },
  visualMemory: { title: 'gameIntroBenefitsVisualMemory', Picture: FramedPicture },
  selectiveAttention: { title: 'gameIntroBenefitsSelectiveAttention', Picture: Magnifier },
  workingMemory: { title: 'gameIntroBenefitsWorkingMemory', Picture: Dividers },
  enhancedFocus: {
    title: 'gameIntroBenefitsEnhancedFocus',
    description: 'gameIntroBenefitsEnhancedFocusDesc',
    Picture: Telescope,
  },
  visualRecall: { title: 'gameIntroBenefitsVisualRecall', Picture: Compass },
} satisfies Record<string, SkillLook>;

export type GameBenefit = keyof typeof looks;
export const skillLooks: Readonly<Record<GameBenefit, SkillLook>> = looks;

/** How much of a game is the skill: 1 for a part of it, 3 for its heart. */
export type SkillShare = 1 | 2 | 3;

/** What each game trains, as its makers see it. */
export const gameBenefits: Readonly<Record<GameId, Partial<Record<GameBenefit, SkillShare>>>> = {
  hiddenOwls: { improvedMemory: 3, intenseFocus: 2 },
  smoothie: { decisionMaking: 2, problemSolving: 3, visualProcessing: 1 },
  mathClass: { quickArithmeticSkills: 3, accurateEstimations: 2 },
  basicMath: { quickArithmeticSkills: 3, accurateEstimations: 1 },
  laundryService: { enhancedFocus: 3, visualProcessing: 2 },
  trueDetective: { intenseFocus: 2, visualProcessing: 3 },
  missingNumber: { intenseFocus: 3, mentalFlexibility: 1 },
  numberMining: { intenseFocus: 2, widerAwareness: 3 },
  arrows: { enhancedFocus: 3, visualProcessing: 2 },
  matchThePair: { improvedMemory: 3, visualProcessing: 2 },
  roboticFlows: { creativeThinking: 1, decisionMaking: 2, problemSolving: 3 },
  drawOneLine: { enhancedFocus: 1, mentalFlexibility: 3, visualProcessing: 2 },
  oddOneOut: { visualProcessing: 3, widerAwareness: 2 },
  towersOfHanoi: { decisionMaking: 2, problemSolving: 3, cognitiveProcessing: 1 },
  crackTheCode: { workingMemory: 3, visualRecall: 1 },
  chasingFireflies: { workingMemory: 3, selectiveAttention: 2 },
  cerealShuffle: { workingMemory: 3, visualMemory: 1 },
  shellCollector: { workingMemory: 2, visualMemory: 3 },
  zooQuest: { visualMemory: 3, selectiveAttention: 2 },
  connectBalls: { decisionMaking: 1, problemSolving: 3, visualProcessing: 2 },
  crosswords: { decisionMaking: 1, problemSolving: 3, visualProcessing: 1 },
  wordPuzzle: { decisionMaking: 1, problemSolving: 2, visualProcessing: 3 },
  nonogram: { decisionMaking: 2, problemSolving: 3, visualProcessing: 2 },
  colorBlock: { decisionMaking: 3, problemSolving: 2, visualProcessing: 2 },
  arrowAway: { decisionMaking: 2, problemSolving: 3, visualProcessing: 2 },
  sudoku: { decisionMaking: 3, accurateEstimations: 1 },
  vimzodoku: { decisionMaking: 3, accurateEstimations: 1 },
  wordBubbleSort: { mentalFlexibility: 2, problemSolving: 3, visualProcessing: 1 },
};
