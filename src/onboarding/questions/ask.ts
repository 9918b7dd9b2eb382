import type { ComponentType } from 'preact';
import { lazyPicture, type PictureProps } from '../../ui/art/lazyPicture';
import type { Option, Question, Step } from '../engine/steps';

interface DrawnQuestion<Name extends string> extends Question {
  options: readonly (Option & { name: Name })[];
  /** Fetches a picture for each option. */
  pictures?: () => Promise<Record<Name, ComponentType<PictureProps>>>;
}

interface Asked<Name extends string> extends Omit<Step, 'part' | 'button' | 'question'> {
  question: DrawnQuestion<Name>;
}

/** A question that any onboarding can ask. `{ ...gender, pose: 'wave' }` asks it in another way. */
export function ask<Name extends string>({ question, ...step }: Asked<Name>): Step {
  const { pictures, options } = question;
  const pictureOf = (name: Name) =>
    pictures && lazyPicture(async () => ({ default: (await pictures())[name] }));
  return {
    part: 'questions',
    button: 'customizedOnbButtonContinue',
    ...step,
    question: {
      ...question,
      options: options.map(option => ({ ...option, Picture: pictureOf(option.name) })),
    },
  };
}
