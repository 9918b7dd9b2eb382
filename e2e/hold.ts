import type { Page, Route } from '@playwright/test';

/** What is asked for at such addresses is answered once the returned function is called. */
export async function holdRequests(
  page: Page,
  addresses: string,
  answer = (route: Route) => route.continue(),
): Promise<() => void> {
  let release = () => {};
  const isReleased = new Promise<void>(resolve => {
    release = resolve;
  });
  await page.route(addresses, async route => {
    await isReleased;
    await answer(route);
  });
  return release;
}
