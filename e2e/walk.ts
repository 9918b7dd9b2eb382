import { expect, type Page } from '@playwright/test';
import type { OnboardingType } from '../src/config/names';
import type { RouteName } from '../src/navigation/routes';
import { readStore } from './store';

/** Where each onboarding is. */
export const onboardingRoutes: Partial<Record<OnboardingType, RouteName>> = {
  short: '/welcome',
  survey2: '/survey2',
  survey3: '/customizedSurveyOnboarding',
  colorBlock: '/gameOnboarding',
  drawOneLine: '/gameOnboarding',
  connectBalls: '/gameOnboarding',
  vimzoSurvey2: '/vimzoSurvey2',
  vimzoSurvey3: '/vimzoSurvey3',
  adhd: '/adhdOnboarding',
};

/** What the app keeps of a new user who has only just met this onboarding. */
export const begun = (type: string) => ({
  'userInfoBox/onboardingCompleted': false,
  'userInfoBox/begunOnboarding': { type, step: '', answers: {} },
});

/** The name of the step that is open. */
export const shownStep = (page: Page) =>
  page.evaluate(() => document.querySelector<HTMLElement>('[data-step]')?.dataset.step);

/** Who reloads in the same moment can come before the database. */
export const keepsStep = (page: Page, step: string) =>
  expect.poll(() => readStore(page, 'userInfoBox/begunOnboarding')).toMatchObject({ step });

/** Waits until another step is open than this one. */
export const leaves = (page: Page, step: string) =>
  page.waitForFunction(
    left => document.querySelector<HTMLElement>('[data-step]')?.dataset.step !== left,
    step,
  );

/** Leads through an onboarding, whichever it is, by what its steps offer. Tells of each step once it is answered. */
export async function walkThrough(page: Page, onStep?: (step: string) => Promise<unknown>): Promise<void> {
  await page.locator('[data-step]').waitFor({ state: 'attached' });
  for (let step = await shownStep(page); step !== undefined; step = await shownStep(page)) {
    const options = page.locator('[data-step] fieldset [aria-pressed]');
    const isAsked = (await options.count()) > 0;
    const hasButton = (await page.getByTestId('nextButton').count()) > 0;
    if (isAsked && hasButton) await options.first().click();
    await onStep?.(step);
    if (step === 'ready') return;
    // Where there is no button, the answer itself goes on.
    await (hasButton ? page.getByTestId('nextButton') : options.first()).click();
    await leaves(page, step);
  }
}
