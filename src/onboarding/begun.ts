import { asText, isRecord, listOf, oneOf, type Reader } from '../base/read';
import { type OnboardingType, onboardingTypes } from '../config/names';
import { stored } from '../data/store';

/** How far a new user has come in an onboarding. */
export interface BegunOnboarding {
  readonly type: OnboardingType;
  readonly step: string;
  /** The names of what was chosen, by the name of each step. */
  readonly answers: Readonly<Record<string, readonly string[]>>;
}

const asBegun: Reader<BegunOnboarding> = value => {
  if (!isRecord(value) || !isRecord(value.answers)) return undefined;
  const type = oneOf(onboardingTypes)(value.type);
  const step = asText(value.step);
  if (!type || step === undefined) return undefined;
  const answers = Object.entries(value.answers).map(([name, chosen]) => [name, listOf(asText)(chosen) ?? []]);
  return { type, step, answers: Object.fromEntries(answers) };
};

/** A reload goes on from here. It never leaves the device, and is gone once the onboarding is complete. */
export const begunOnboarding = stored<BegunOnboarding | undefined>(
  'userInfoBox',
  'begunOnboarding',
  undefined,
  asBegun,
);
