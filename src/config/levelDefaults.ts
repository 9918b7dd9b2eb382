import type { GameId } from '../base/games';

/** The built-in `gameLevelConfig` without the sizes of the boards, which `levelSizes` holds. */

const curve = (growthRate: number, wavelength: number, amplitude: number) => ({
  growthRate,
  wavelength,
  amplitude,
});
const steady = curve(0.001, 991, 0.03);
const wavy = curve(-8.9, 50, 0.31);

const ranges = (easy: string, medium: string, hard: string) => ({ easy, medium, hard });
const thirds = ranges('[0, 0.3]', '[0.3, 0.6]', '[0.6, 1]');

const times = (easy: string, medium = easy, hard = easy) => ({ easy, medium, hard });

/** What every game has that says nothing else. */
export const everyGame = {
  difficultyControlParams: { ...wavy, isAdaptive: false, adaptiveSensitivity: 0.5 },
  difficultyRanges: ranges('[0, 1]', '[0, 1]', '[0, 1]'),
  initialDifficulty: 'easy',
  hasTimeLimit: true,
  hasLifeLimit: false,
};

export const levelDefaults: Record<GameId, Readonly<Record<string, unknown>>> = {
  smoothie: {
    difficultyControlParams: curve(-3.3, 961, 0.28),
    difficultyWeights: { groupability: 0.6, similarity: 0.4 },
    difficultyRanges: thirds,
    hasTimeLimit: false,
    timeParams: times('0:130(60)-130:1369(90)'),
  },
  colorBlock: {
    difficultyControlParams: curve(-382.8, 991, 0.14),
    difficultyWeights: { complexity: 0.3, dimension: 0.7 },
    difficultyRanges: thirds,
    timeParams: times('0:20(30)-20:55(40)-55:95(50)-95:150(60)-150:180(70)-180:200(80)-200:1000(90)'),
  },
  connectBalls: {
    difficultyControlParams: curve(-5, 991, 0.14),
    difficultyWeights: { crossings: 0.65, distance: 0.25, complexity: 0.1 },
    difficultyRanges: ranges('[0.45, 0.6]', '[0.6, 0.8]', '[0.8, 1]'),
    hasTimeLimit: false,
    timeParams: times('0:130(60)-130:1369(90)'),
  },
  roboticFlows: {
    difficultyControlParams: curve(-5, 991, 0.14),
    difficultyWeights: { crossings: 0.2, distance: 0.5, complexity: 0.3 },
    difficultyRanges: thirds,
    hasTimeLimit: false,
    timeParams: times('0:60(60)-60:100(90)-100:190(120)-190:1372(150)'),
  },
  wordPuzzle: {
    difficultyControlParams: steady,
    difficultyWeights: { wordAlignment: 0.7, distance: 0, edgeWords: 0.3 },
    difficultyRanges: thirds,
    hasTimeLimit: false,
    timeParams: times('0:1000(60)'),
  },
  crosswords: {
    difficultyControlParams: steady,
    difficultyRanges: thirds,
    hasTimeLimit: false,
    timeParams: times('0:10(90)-10:30(120)-30:60(150)-60:100(180)-100:300(210)-300:1000(240)'),
  },
  shellCollector: {
    difficultyControlParams: steady,
    difficultyWeights: { groupability: 0.6, equality: 0.4 },
    difficultyRanges: thirds,
    timeParams: times('0:50(60)-50:1362(90)'),
  },
  matchThePair: {
    difficultyControlParams: steady,
    difficultyWeights: { groupability: 1 },
    difficultyRanges: thirds,
    timeParams: times(
      '0:40(90)-40:100(120)-100:1313(160)',
      '0:20(90)-20:60(120)-60:100(160)-100:1313(240)',
      '0:8(90)-8:40(120)-40:60(160)-60:100(240)-100:1313(300)',
    ),
  },
  hiddenOwls: {
    difficultyControlParams: steady,
    difficultyWeights: { groupability: 0.6, owlCount: 0.4 },
    difficultyRanges: ranges('[0.7, 0.8]', '[0.8, 0.9]', '[0.9, 1]'),
    timeParams: times('0:1325(90)'),
  },
  chasingFireflies: {
    difficultyControlParams: steady,
    difficultyWeights: { groupability: 0.999, wingSpeed: 0.001 },
    difficultyRanges: ranges('[0.5, 0.7]', '[0.7, 0.8]', '[0.8, 1]'),
    timeParams: times(
      '0:6(60)-6:25(90)-25:1365(120)',
      '0:6(60)-6:25(90)-25:100(120)-100:1365(180)',
      '0:6(60)-6:25(90)-25:80(120)-80:1365(180)',
    ),
  },
  numberMining: {
    difficultyWeights: { groupability: 1 },
    difficultyRanges: thirds,
    timeParams: times(
      '0:20(60)-20:40(90)-40:80(120)-80:1315(150)',
      '0:10(60)-10:30(90)-30:60(120)-60:140(150)-140:1315(180)',
      '0:5(60)-5:20(90)-20:40(120)-40:80(150)-80:1315(150)',
    ),
  },
  missingNumber: {
    difficultyWeights: { groupability: 1 },
    difficultyRanges: thirds,
    timeParams: times(
      '0:10(60)-10:40(90)-40:100(120)-100:1322(150)',
      '0:5(60)-5:30(90)-30:70(120)-70:1322(150)',
      '0:3(60)-3:20(90)-20:50(120)-50:1322(150)',
    ),
  },
  crackTheCode: {
    difficultyWeights: { symmetry: 0.7, repeatingDigits: 0.3 },
    difficultyRanges: thirds,
    timeParams: times(
      '0:80(90)-80:1327(120)',
      '0:25(90)-25:80(120)-80:1327(150)',
      '0:10(90)-10:25(120)-25:1327(150)',
    ),
  },
  oddOneOut: {
    difficultyWeights: { groupability: 1 },
    difficultyRanges: thirds,
    timeParams: times(
      '0:25(60)-25:300(90)-300:500(120)-500:1000(150)-1000:1313(180)',
      '0:15(60)-15:200(90)-200:400(120)-400:800(150)-800:1327(180)',
      '0:6(60)-6:150(90)-150:300(120)-300:600(150)-600:1327(180)',
    ),
  },
  trueDetective: {
    difficultyWeights: { groupability: 1 },
    difficultyRanges: ranges('[0.2, 0.3]', '[0.3, 0.6]', '[0.6, 1]'),
    timeParams: times('0:1395(75)'),
  },
  cerealShuffle: {
    difficultyControlParams: curve(-3.3, 961, 0.28),
    difficultyWeights: { shuffle: 0.6, swap: 0.3 },
    difficultyRanges: thirds,
    timeParams: times('0:1331(90)'),
  },
  towersOfHanoi: {
    difficultyControlParams: curve(-439.9, 961, 0.13),
    difficultyWeights: { complexity: 0.3, pegCount: 0.3, diskCount: 0.4 },
    difficultyRanges: thirds,
    hasTimeLimit: false,
  },
  nonogram: { difficultyControlParams: steady, hasTimeLimit: false, hasLifeLimit: true },
  basicMath: {
    difficultyControlParams: { ...curve(0.6, 10, 0), isAdaptive: true, adaptiveSensitivity: 1 },
    difficultyRanges: thirds,
    hasTimeLimit: false,
    timeParams: times('0:1332(60)'),
  },
  mathClass: {
    difficultyControlParams: { ...curve(0.6, 10, 0), isAdaptive: true, adaptiveSensitivity: 1 },
    difficultyRanges: thirds,
    timeParams: times('0:1345(60)'),
  },
  zooQuest: {
    difficultyControlParams: curve(0.6, 10, 0),
    difficultyWeights: { groupability: 1 },
    difficultyRanges: thirds,
    hasTimeLimit: false,
    hasLifeLimit: true,
  },
  laundryService: {
    difficultyControlParams: curve(-382.8, 961, 0.03),
    difficultyWeights: { colorChanges: 0.7, complexity: 0.3 },
    difficultyRanges: ranges('[0.5, 0.7]', '[0.7, 0.9]', '[0.9, 1]'),
    timeParams: times('0:78(45)'),
  },
  drawOneLine: { difficultyWeights: { complexity: 1 }, hasTimeLimit: false },
  arrowAway: { hasTimeLimit: false, hasLifeLimit: true },
  sudoku: { difficultyRanges: thirds, hasTimeLimit: false },
  vimzodoku: {
    difficultyControlParams: steady,
    difficultyWeights: { coverage: 0.4, regionSize: 0.3, spread: 0.3 },
    difficultyTuning: {
      selectionNoise: 0.35,
      minNoiseFraction: 0.15,
      regionIrregularityCurve: { easy: '1.4(0:1000)', medium: '1(0:1000)', hard: '0.8(0:1000)' },
    },
    difficultyRanges: thirds,
    hasTimeLimit: false,
    hasLifeLimit: true,
  },
  wordBubbleSort: { hasTimeLimit: false, hasLifeLimit: false },
  arrows: {},
};
