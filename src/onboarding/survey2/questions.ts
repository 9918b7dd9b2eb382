import { bypassReviewParams } from '../../config/features';
import type { AgeRange, Gender } from '../../profile/profile';
import { lazyPicture } from '../../ui/art/lazyPicture';
import type { Option, Question, Step } from '../steps';

/** The questions come after the first view, and so do their pictures. */
const picture = (name: keyof typeof import('./pictures')) =>
  lazyPicture(async () => ({ default: (await import('./pictures'))[name] }));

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
      { name: 'manageAnxiety', label: 'newOnboardingGoals1', Picture: picture('PersonInLotusPosition') },
      { name: 'boostMentalAgility', label: 'newOnboardingGoals2', Picture: picture('FlexedBiceps') },
      { name: 'takeItEasy', label: 'newOnboardingGoals3', Picture: picture('PersonGettingMassage') },
      { name: 'assessMyIqAbilities', label: 'newOnboardingGoals4', Picture: picture('Bullseye') },
      { name: 'other', label: 'newOnboardingGoals5', Picture: picture('Eyes') },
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
      { name: 'iqTestResult', label: 'newOnboardingExplore1', Picture: picture('Brain') },
      { name: 'levelOfAnxiety', label: 'newOnboardingExplore2', Picture: picture('PerseveringFace') },
      { name: 'adhdType', label: 'newOnboardingExplore3', Picture: picture('PersonBowing') },
      { name: 'personalityType', label: 'newOnboardingExplore4', Picture: picture('SpeakingHead') },
      { name: 'procrastinationStyle', label: 'newOnboardingExplore5', Picture: picture('PersonRunning') },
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
      { name: 'solvingChallenges', label: 'newOnboardingGrowthAreas1', Picture: picture('LightBulb') },
      { name: 'mindMath', label: 'newOnboardingGrowthAreas2', Picture: picture('Abacus') },
      { name: 'focus', label: 'newOnboardingGrowthAreas3', Picture: picture('FaceWithMonocle') },
      { name: 'memory', label: 'newOnboardingGrowthAreas4', Picture: picture('Elephant') },
    ],
  },
});

const genderOptions: (Option & { name: Gender })[] = [
  { name: 'female', label: 'customizedOnbGenderFemale', Picture: picture('Woman') },
  { name: 'male', label: 'customizedOnbGenderMale', Picture: picture('ManBeard') },
  { name: 'nonBinary', label: 'customizedOnbGenderNonBinary', Picture: picture('Person') },
  { name: 'preferNotToSay', label: 'customizedOnbGenderPreferNotToSay', Picture: picture('ZipperMouthFace') },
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
      { name: 'fiveMin', label: 'newOnboardingDailyGoal5Minutes', Picture: picture('SlightlySmilingFace') },
      { name: 'tenMin', label: 'newOnboardingDailyGoal10Minutes', Picture: picture('GrinningFace') },
      { name: 'fifteenMin', label: 'newOnboardingDailyGoal15Minutes', Picture: picture('StarStruck') },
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
