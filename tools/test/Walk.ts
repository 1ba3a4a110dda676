import type { ChildProcess } from 'node:child_process';
import { fork } from 'node:child_process';
import { once } from 'node:events';
import type { Count } from './Count';

/** The walk in a process of its own, beside the last tests. What it prints waits until they have ended. */
export class Walk {
  private _process: ChildProcess | null = null;
  private _count: Count | null = null;
  private _waiting: string[] | null = [];
  private _closed: Promise<unknown> = Promise.resolve();

  begin(): void {
    if (this._process) return;
    this._process = fork('tools/run.js', ['tools/walk/main.ts'], { silent: true });
    this._closed = once(this._process, 'close');
    this._process.on('message', (count: Count) => {
      this._count = count;
    });
    for (const stream of [this._process.stdout!, this._process.stderr!])
      stream.setEncoding('utf8').on('data', (text: string) => {
        if (this._waiting) this._waiting.push(text);
        else process.stdout.write(text);
      });
  }

  /** Without a browser, or when the game doesn't start, everything else still counts. */
  async end(): Promise<Count> {
    this.begin();
    process.stdout.write(this._waiting!.join(''));
    this._waiting = null;
    await this._closed;
    if (!this._count) console.log('✗ walk');
    return this._count ?? { passed: 0, failed: 1 };
  }
}
