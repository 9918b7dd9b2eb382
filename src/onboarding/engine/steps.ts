import type { ComponentType } from 'preact';
import type { OnboardingType } from '../../config/names';
import type { TextArguments, TextKey } from '../../data/texts';
import type { UserProfile } from '../../profile/profile';
import type { VimzoPose } from '../../ui/art/vimzo/poses';
import type { Flow } from './Flow';

export interface Option {
  /** What the answer is called in events and in the profile. */
  readonly name: string;
  readonly label: TextKey;
  readonly Picture?: ComponentType;
}

export interface Question {
  /** Begins the key of each option, which ends with its place in the list. */
  readonly optionKey: string;
  readonly options: readonly Option[];
  /** Fetches the pictures of the options, so that they are there before the question. */
  readonly pictures?: () => Promise<unknown>;
  /** `wheel`: one of them is always chosen. */
  readonly choice: 'several' | 'one' | 'wheel';
  /** Chosen from the start. */
  readonly preset?: string;
  /** Where the answer is kept. */
  readonly profileField?: keyof UserProfile;
  /** The answer is told in no event, as with everything about health and age. */
  readonly isPrivate?: boolean;
  /** Answering goes on at once. */
  readonly goesOnByItself?: () => boolean;
}

/** Skipping a step leads to the next part. */
export type Part = 'welcome' | 'questions' | 'ending';

export interface StepViewProps {
  flow: Flow;
  step: Step;
}

export interface Step {
  readonly name: string;
  readonly part: Part;
  readonly title: TextKey;
  readonly titleValues?: TextArguments;
  readonly titleKey: string;
  /** How the mascot stands there. */
  readonly pose?: VimzoPose;
  readonly question?: Question;
  /** Fills the upper part of the page. A question has the mascot there, who asks it. */
  readonly Scene?: ComponentType<StepViewProps>;
  /** Stands on the sheet. By itself that is the title, or for a question its options. */
  readonly Content?: ComponentType<StepViewProps>;
  /** The label of the button that goes on. Without one the step goes on by itself. */
  readonly button?: TextKey;
  /** False leaves the step out. Asked when the flow gets there. */
  readonly isIncluded?: () => boolean;
  /** What has to happen after the button before the next step. */
  readonly beforeNext?: (flow: Flow) => Promise<void>;
}

/** A whole onboarding as data. */
export interface Plan {
  readonly type: OnboardingType;
  /** All its answers are private. */
  readonly isPrivate?: boolean;
  readonly steps: readonly Step[];
}
