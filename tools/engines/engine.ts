import { type ChildProcess, type SpawnOptions, spawn } from 'node:child_process';
import { setTimeout as wait } from 'node:timers/promises';
import type { Send } from './driver';

export interface Engine {
  name: string;
  /** Whether the machine has it. */
  isThere(): boolean;
  /** The system's packages that bring it. */
  packages: readonly string[];
  start(): Promise<RunningEngine>;
}

export interface RunningEngine {
  version: string;
  send: Send;
  end(): Promise<void>;
}

/** Ends with this process, however that ends. */
export function startProgram(program: string, args: string[], options: SpawnOptions = {}): ChildProcess {
  const child = spawn(program, args, { stdio: 'ignore', ...options });
  process.once('exit', () => child.kill());
  return child;
}

const startTime = 30_000;

/** Tries until a program that has just been started answers. */
export async function untilReady<T>(program: string, attempt: () => Promise<T>): Promise<T> {
  for (const end = performance.now() + startTime; ; ) {
    try {
      return await attempt();
    } catch (error) {
      if (performance.now() > end) throw new Error(`${program} doesn't answer`, { cause: error });
      await wait(100);
    }
  }
}
