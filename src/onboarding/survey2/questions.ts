import Abacus from '~icons/fluent-emoji-flat/abacus';
import Brain from '~icons/fluent-emoji-flat/brain';
import Bullseye from '~icons/fluent-emoji-flat/bullseye';
import Elephant from '~icons/fluent-emoji-flat/elephant';
import Eyes from '~icons/fluent-emoji-flat/eyes';
import FaceWithMonocle from '~icons/fluent-emoji-flat/face-with-monocle';
import FlexedBiceps from '~icons/fluent-emoji-flat/flexed-biceps';
import GrinningFace from '~icons/fluent-emoji-flat/grinning-face';
import LightBulb from '~icons/fluent-emoji-flat/light-bulb';
import ManBeard from '~icons/fluent-emoji-flat/man-beard';
import PerseveringFace from '~icons/fluent-emoji-flat/persevering-face';
import Person from '~icons/fluent-emoji-flat/person';
import PersonBowing from '~icons/fluent-emoji-flat/person-bowing';
import PersonGettingMassage from '~icons/fluent-emoji-flat/person-getting-massage';
import PersonInLotusPosition from '~icons/fluent-emoji-flat/person-in-lotus-position';
import PersonRunning from '~icons/fluent-emoji-flat/person-running';
import SlightlySmilingFace from '~icons/fluent-emoji-flat/slightly-smiling-face';
import SpeakingHead from '~icons/fluent-emoji-flat/speaking-head';
import StarStruck from '~icons/fluent-emoji-flat/star-struck';
import Woman from '~icons/fluent-emoji-flat/woman';
import ZipperMouthFace from '~icons/fluent-emoji-flat/zipper-mouth-face';
import { bypassReviewParams } from '../../config/features';
import type { AgeRange, Gender } from '../../profile/profile';
import type { Option, Question, Step } from '../steps';

const ask = (step: Omit<Step, 'part' | 'button'> & { question: Question }): Step => ({
  part: 'questions',
  button: 'customizedOnbButtonContinue',
  ...step,
});

const goals = ask({
  name: 'goals',
  title: 'newOnboardingGoalsHeader',
  titleKey: 'onboardingGoalsQuestion',
  pose: 'wave',
  question: {
    optionKey: 'onboardingGoalOption',
    choice: 'several',
    isPrivate: true,
    options: [
      { name: 'manageAnxiety', label: 'newOnboardingGoals1', Picture: PersonInLotusPosition },
      { name: 'boostMentalAgility', label: 'newOnboardingGoals2', Picture: FlexedBiceps },
      { name: 'takeItEasy', label: 'newOnboardingGoals3', Picture: PersonGettingMassage },
      { name: 'assessMyIqAbilities', label: 'newOnboardingGoals4', Picture: Bullseye },
      { name: 'other', label: 'newOnboardingGoals5', Picture: Eyes },
    ],
  },
});

const explore = ask({
  name: 'explore',
  title: 'newOnboardingExploreHeader',
  titleKey: 'onboardingExploreQuestion',
  pose: 'think',
  question: {
    optionKey: 'onboardingExploreOption',
    choice: 'several',
    isPrivate: true,
    options: [
      { name: 'iqTestResult', label: 'newOnboardingExplore1', Picture: Brain },
      { name: 'levelOfAnxiety', label: 'newOnboardingExplore2', Picture: PerseveringFace },
      { name: 'adhdType', label: 'newOnboardingExplore3', Picture: PersonBowing },
      { name: 'personalityType', label: 'newOnboardingExplore4', Picture: SpeakingHead },
      { name: 'procrastinationStyle', label: 'newOnboardingExplore5', Picture: PersonRunning },
    ],
  },
});

const growthAreas = ask({
  name: 'growthAreas',
  title: 'newOnboardingGrowthAreasHeader',
  titleKey: 'onboardingGrowthAreaQuestion',
  pose: 'lookUp',
  question: {
    optionKey: 'onboardingGrowthAreaOption',
    choice: 'several',
    options: [
      { name: 'solvingChallenges', label: 'newOnboardingGrowthAreas1', Picture: LightBulb },
      { name: 'mindMath', label: 'newOnboardingGrowthAreas2', Picture: Abacus },
      { name: 'focus', label: 'newOnboardingGrowthAreas3', Picture: FaceWithMonocle },
      { name: 'memory', label: 'newOnboardingGrowthAreas4', Picture: Elephant },
    ],
  },
});

const genderOptions: (Option & { name: Gender })[] = [
  { name: 'female', label: 'customizedOnbGenderFemale', Picture: Woman },
  { name: 'male', label: 'customizedOnbGenderMale', Picture: ManBeard },
  { name: 'nonBinary', label: 'customizedOnbGenderNonBinary', Picture: Person },
  { name: 'preferNotToSay', label: 'customizedOnbGenderPreferNotToSay', Picture: ZipperMouthFace },
];

const gender = ask({
  name: 'gender',
  title: 'newOnboardingGenderHeader',
  titleKey: 'onboardingGenderQuestion',
  question: {
    optionKey: 'onboardingGenderOption',
    choice: 'one',
    profileField: 'gender',
    options: genderOptions,
  },
});

const ageOptions: (Option & { name: AgeRange })[] = [
  { name: 'under16', label: 'customizedOnbAgeRange0' },
  { name: 'age16to17', label: 'customizedOnbAgeRange1' },
  { name: 'age18to24', label: 'customizedOnbAgeRange2' },
  { name: 'age25to34', label: 'customizedOnbAgeRange3' },
  { name: 'age35to44', label: 'customizedOnbAgeRange4' },
  { name: 'age45to60', label: 'customizedOnbAgeRange5' },
  { name: 'age60plus', label: 'customizedOnbAgeRange6' },
];

const age = ask({
  name: 'age',
  title: 'newOnboardingAgeHeader',
  titleKey: 'onboardingAgeQuestion',
  pose: 'wink',
  question: {
    optionKey: 'onboardingAgeOption',
    choice: 'wheel',
    preset: 'age25to34',
    profileField: 'age',
    isPrivate: true,
    options: ageOptions,
  },
});

const dailyGoals = ask({
  name: 'dailyGoals',
  title: 'newOnboardingDailyGoalHeader',
  titleKey: 'onboardingDailyGoalQuestion',
  pose: 'point',
  question: {
    optionKey: 'onboardingDailyGoalOption',
    choice: 'one',
    options: [
      { name: 'fiveMin', label: 'newOnboardingDailyGoal5Minutes', Picture: SlightlySmilingFace },
      { name: 'tenMin', label: 'newOnboardingDailyGoal10Minutes', Picture: GrinningFace },
      { name: 'fifteenMin', label: 'newOnboardingDailyGoal15Minutes', Picture: StarStruck },
    ],
  },
});

const hearFrom = ask({
  name: 'hearFrom',
  title: 'onboardingHowDidYouHearVexaro',
  titleKey: 'onboardingHearFromQuestion',
  pose: 'lookUp',
  question: {
    optionKey: 'onboardingHearFromOption',
    choice: 'one',
    goesOnByItself: () => !bypassReviewParams.value.addContinueOnHowDidYouDiscover,
    options: [
      { name: 'facebook', label: 'onboardingHearFacebook' },
      { name: 'tiktok', label: 'onboardingHearTiktok' },
      { name: 'instagram', label: 'onboardingHearInstagram' },
      { name: 'friendsOrFamily', label: 'onboardingHearFriendsOrFamily' },
      { name: 'adInOtherApps', label: 'onboardingHearAdInOtherApps' },
      { name: 'other', label: 'onboardingHearOther' },
    ],
  },
});

export const questions: readonly Step[] = [goals, explore, growthAreas, gender, age, dailyGoals, hearFrom];
