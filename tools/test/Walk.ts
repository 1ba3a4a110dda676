import { fork } from 'node:child_process';
import { once } from 'node:events';
import type { Count } from './Count';

/** The walk in a process of its own, beside the last tests. What it prints waits until they have ended. */
export class Walk {
  private _count: Count | null = null;
  private _waiting: string[] | null = [];
  private _ended: Promise<void> | null = null;

  /** `ready` ends when all is there that it needs. */
  constructor(private readonly _ready: Promise<unknown>) {}

  begin(): void {
    this._ended ??= this._play();
  }

  private async _play(): Promise<void> {
    await this._ready;
    const game = fork('tools/run.js', ['tools/walk/main.ts'], { silent: true });
    game.on('message', (count: Count) => {
      this._count = count;
    });
    for (const stream of [game.stdout!, game.stderr!])
      stream.setEncoding('utf8').on('data', (text: string) => {
        if (this._waiting) this._waiting.push(text);
        else process.stdout.write(text);
      });
    await once(game, 'close');
  }

  /** Without a browser, or when the game doesn't start, everything else still counts. */
  async end(): Promise<Count> {
    this.begin();
    process.stdout.write(this._waiting!.join(''));
    this._waiting = null;
    await this._ended;
    if (!this._count) console.log('✗ walk');
    return this._count ?? { passed: 0, failed: 1 };
  }
}
