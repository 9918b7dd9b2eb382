import { connectedSettings, createGateway } from '../../tools/gateway.mjs';
import { start } from '../date';
import { test as base } from '../test';

export * from '../test';

const shift = start - Date.now();

/** A journey with a gateway of its own, which answers at the app's address. */
export const test = base.extend<{ gateway: ReturnType<typeof createGateway> }>({
  gateway: [
    async ({ context }, use) => {
      const gateway = createGateway({ ...connectedSettings(), now: () => Date.now() + shift });
      await context.route('**/platform/**', async (route, request) => {
        const body = request.postData() ?? undefined;
        const asked = new Request(request.url(), {
          method: request.method(),
          headers: request.headers(),
          body,
        });
        try {
          const answer = await gateway.answer(asked);
          const headers = Object.fromEntries(answer.headers);
          await route.fulfill({ status: answer.status, headers, body: await answer.text() });
        } catch {
          await route.abort();
        }
      });
      await use(gateway);
    },
    { auto: true },
  ],
});
