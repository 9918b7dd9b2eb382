import { once } from 'node:events';
import { type AddressInfo, connect, createServer, type Socket } from 'node:net';
import { pipeline } from 'node:stream';
import { setTimeout as wait } from 'node:timers/promises';

export interface Speed {
  /** Milliseconds from a question to its answer. */
  roundTrip: number;
  /** Bytes a second, shared by all connections. */
  rate: number;
}

export interface Network {
  /** Where the server is reached through this network. */
  address: string;
  /** From now on nothing gets through, as in a tunnel. */
  cut(): void;
}

const packetSize = 4096;

/** A phone's way to a server. It holds for every browser, and for what the app's workers fetch too. */
export async function openNetwork(
  server: string,
  { roundTrip, rate }: Speed = { roundTrip: 0, rate: Number.POSITIVE_INFINITY },
): Promise<Network> {
  const { hostname, port } = new URL(server);
  const sockets = new Set<Socket>();
  let free = 0;

  async function* ask(questions: AsyncIterable<Buffer>) {
    for await (const question of questions) {
      await wait(roundTrip);
      yield question;
    }
  }
  async function* answer(answers: AsyncIterable<Buffer>) {
    for await (const data of answers) {
      for (let start = 0; start < data.length; start += packetSize) {
        const packet = data.subarray(start, start + packetSize);
        const now = performance.now();
        free = Math.max(free, now) + (packet.length / rate) * 1000;
        await wait(free - now);
        yield packet;
      }
    }
  }

  const entrance = createServer(phone => {
    const far = connect(Number(port), hostname);
    sockets.add(phone);
    phone.once('close', () => sockets.delete(phone));
    // Either side may hang up at any time.
    pipeline(phone, ask, far, () => {});
    pipeline(far, answer, phone, () => {});
  });
  entrance.listen(0, 'localhost');
  await once(entrance, 'listening');
  return {
    address: `http://localhost:${(entrance.address() as AddressInfo).port}`,
    cut() {
      entrance.close();
      for (const socket of sockets) socket.destroy();
    },
  };
}
