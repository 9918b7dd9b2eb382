import { connectedSettings, createGateway } from '../../tools/gateway.mjs';
import { start } from '../date';
import { type BrowserContext, test as base } from '../test';

export * from '../test';

export type Gateway = ReturnType<typeof createGateway>;

const shift = start - Date.now();

/** Lets a browser find the gateway at the app's address. */
export async function connect(context: BrowserContext, gateway: Gateway): Promise<void> {
  await context.route('**/platform/**', async (route, request) => {
    const body = request.postData() ?? undefined;
    const asked = new Request(request.url(), { method: request.method(), headers: request.headers(), body });
    try {
      const answer = await gateway.answer(asked);
      const headers = Object.fromEntries(answer.headers);
      await route.fulfill({ status: answer.status, headers, body: await answer.text() });
    } catch {
      await route.abort();
    }
  });
}

/** A journey with a gateway of its own, which answers at the app's address. */
export const test = base.extend<{ gateway: Gateway }>({
  gateway: [
    async ({ context }, use) => {
      const gateway = createGateway({ ...connectedSettings(), now: () => Date.now() + shift });
      await connect(context, gateway);
      await use(gateway);
    },
    { auto: true },
  ],
});
