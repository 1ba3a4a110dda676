import type { Browser, Page } from 'playwright-core';
import { Notice } from '../../Notice';
import { isPlain } from '../isPlain';
import { photograph } from '../photograph';
import { PICTURES } from '../pictures';
import { spareDrawing } from '../spareDrawing';

/** Ms. */
const LIMIT = 120_000;
/** After which a player taps once more. */
const PATIENCE = 1000;
/** Services may come first. */
const ANSWERING = 1500;
/** Some taps only close what lies above. */
const MOST_TAPS = 6;
/** Three that come first, and the same three whole. */
const ALL_FACES = 6;
const SIZE = { width: 450, height: 800 };
/** Scripts that the package has for tests. */
const DRAWING = 'gamePlay/drawing.js';
const WALK = 'gamePlay/walk.js';

interface Point {
  readonly x: number;
  readonly y: number;
}

/** A player whose game runs in a simulated mini-game container, or in a page that offers the same functions. */
export class Player {
  /** What the game has complained about. */
  readonly complaints: string[] = [];
  /** How often it has begun. */
  starts = 0;

  private constructor(
    private readonly _page: Page,
    /** Before the names of its pictures. */
    private readonly _name: string,
  ) {
    _page.on('console', (message) => {
      if (message.type() === 'error') this.complaints.push(message.text());
    });
    _page.on('domcontentloaded', () => this.starts++);
    _page.on('pageerror', (error) => this.complaints.push(`${error.stack}`));
  }

  /** `script` runs before those of the page. */
  static async open(browser: Browser, url: string, name: string, script = ''): Promise<Player> {
    const page = await browser.newPage({ viewport: SIZE });
    const player = new Player(page, name);
    await page.addInitScript(`${spareDrawing()}
${script}`);
    await page.goto(url);
    return player;
  }

  /** Waits until what the scenes call so shows. */
  async sees(name: string): Promise<Point> {
    for (const end = Date.now() + LIMIT; Date.now() < end; ) {
      const point = await this._pointOf(name);
      if (point) return point;
      await this.wait(100);
    }
    return this._miss(name);
  }

  async tap(name: string): Promise<void> {
    const { x, y } = await this.sees(name);
    await this._page.mouse.click(x, y);
  }

  /** Taps the first of the buttons that shows, until the next thing does: on a busy machine frames come seldom. */
  async go(next: string, ...buttons: readonly string[]): Promise<void> {
    for (const end = Date.now() + LIMIT; Date.now() < end; ) {
      const [isThere, ...points] = await Promise.all([next, ...buttons].map((name) => this._pointOf(name)));
      if (isThere) return;
      const point = points.find(Boolean);
      if (point) await this._page.mouse.click(point.x, point.y);
      await this.wait(point ? PATIENCE : 100);
    }
    await this._miss(next);
  }

  /** From now on the game draws only what is photographed. */
  async calm(): Promise<void> {
    await this._ask(DRAWING, 'calm');
  }

  /** Until all has come, and nothing moves any more. */
  async rest(): Promise<void> {
    await this._ask(DRAWING, 'rest');
  }

  call<T>(name: string, ...args: readonly string[]): Promise<T> {
    return this._ask(WALK, name, ...args);
  }

  /** What the game has asked the host for, with what it gave along. */
  async asked(name: string): Promise<string[]> {
    const all = await this._ask<[string, unknown][]>('', 'asked');
    return all.filter(([each]) => each === name).map(([, about]) => JSON.stringify(about));
  }

  /** Taps the button until the game asks the host for that. Gives what it says; null when it never asks. */
  async asks(button: string, name: string): Promise<string | null> {
    const { length } = await this.asked(name);
    for (let taps = 0; taps < MOST_TAPS; taps++) {
      await this.tap(button);
      for (let waited = 0; waited < ANSWERING; waited += 100) {
        await this.wait(100);
        const calls = await this.asked(name);
        if (calls.length > length) return calls[length];
      }
    }
    return null;
  }

  choose(name: string, value: unknown): Promise<void> {
    return this._ask('', 'choose', name, value);
  }

  /** Until then characters are missing. */
  async hasWholeFaces(): Promise<void> {
    while ((await this._ask<number>('', 'faces')) < ALL_FACES) await this.wait(100);
  }

  /** Into the field that scenes call so, and ends there. */
  async type(name: string, text: string): Promise<void> {
    await this.tap(name);
    await this.wait(200);
    await this._page.evaluate(`type(${JSON.stringify(text)})`);
  }

  /** Something happens to the game. */
  async happens(name: string, event: object = {}): Promise<void> {
    await this._page.evaluate(`tell(${JSON.stringify(name)}, ${JSON.stringify(event)})`);
  }

  wait(ms: number): Promise<void> {
    return this._page.waitForTimeout(ms);
  }

  async photograph(name: string): Promise<Buffer> {
    await this._ask(DRAWING, 'drawn').catch(() => {});
    return this._shoot(name);
  }

  /** For pictures that are compared: nothing moves. */
  async photographStill(name: string, isInGame: boolean): Promise<Buffer> {
    await (isInGame ? this._ask(WALK, 'drawnAlike') : this._ask(DRAWING, 'drawnStill'));
    return this._shoot(name);
  }

  private async _shoot(name: string): Promise<Buffer> {
    const picture = await photograph(this._page, `${this._name}-${name}`);
    if (await isPlain(picture)) this.complaints.push(`${this._name}-${name} shows nothing`);
    return picture;
  }

  async close(): Promise<void> {
    await this._page.close();
  }

  private _pointOf(name: string): Promise<Point | null> {
    // It may just be loading.
    return this._ask<Point | null>(DRAWING, 'pointOf', name).catch(() => null);
  }

  private async _miss(name: string): Promise<never> {
    await this.photograph('lost');
    throw new Notice(`"${name}" never shows: see ${PICTURES}/${this._name}-lost.png. ${this.complaints.join('\n')}`);
  }

  private _ask<T>(...args: readonly unknown[]): Promise<T> {
    return this._page.evaluate<T>(`ask(${args.map((arg) => JSON.stringify(arg)).join(', ')})`);
  }
}
