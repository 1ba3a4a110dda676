import type { Browser, Page } from 'playwright-core';
import { LocalServer } from '#server/host/LocalServer';
import { Notice } from '../../Notice';
import { packageGame } from '../../ship/packageGame';
import { PICTURES } from '../pictures';
import { openContainer } from './openContainer';

const FOLDER = '.cache/container';
/** Ms. */
const LIMIT = 120_000;
/** After which a player taps once more. */
const PATIENCE = 10_000;
const SIZE = { width: 450, height: 800 };
/** Scripts that the package has for tests. */
const FIND = 'gamePlay/find.js';
const WALK = 'gamePlay/walk.js';

/** A player whose game runs in a simulated mini-game container. */
export class Container {
  /** What the game has complained about. */
  readonly complaints: string[] = [];

  private constructor(
    private readonly _page: Page,
    private readonly _server: LocalServer,
  ) {
    _page.on('console', (message) => {
      if (message.type() === 'error') this.complaints.push(message.text());
    });
    _page.on('pageerror', (error) => this.complaints.push(`${error.stack}`));
  }

  /** The player leaves the channel's login at first. */
  static async open(browser: Browser): Promise<Container> {
    const server = await LocalServer.start({ port: 0 });
    const more = { find: 'test/walk/findSprite.ts', walk: 'test/walk/onHost.ts' };
    const settings = { pf: 'DRAVIN_WX' };
    const { url } = server;
    await packageGame({ host: 'wx', out: FOLDER, site: url, resources: `${url}res/`, settings, more });
    server.pages.push(await openContainer(FOLDER));
    const page = await browser.newPage({ viewport: SIZE });
    const container = new Container(page, server);
    await page.goto(`${url}container/#left`);
    return container;
  }

  /** Waits until what the scenes call so shows. */
  async sees(name: string): Promise<{ x: number; y: number }> {
    const end = Date.now() + LIMIT;
    while (Date.now() < end) {
      const point = await this._ask<{ x: number; y: number } | null>(FIND, 'pointOf', name).catch(() => null);
      if (point) return point;
      await this.wait(200);
    }
    await this.photograph('lost');
    throw new Notice(`"${name}" never shows: see ${PICTURES}/host-lost.png. ${this.complaints.join('\n')}`);
  }

  async tap(name: string): Promise<void> {
    const { x, y } = await this.sees(name);
    await this._page.mouse.click(x, y);
  }

  /** Until it is gone: on a busy machine frames come seldom. */
  async leave(name: string): Promise<void> {
    for (let begin = Date.now(); Date.now() < begin + LIMIT; ) {
      await this.tap(name);
      for (let waited = 0; waited < PATIENCE; waited += 500) {
        await this.wait(500);
        if (!(await this._ask(FIND, 'pointOf', name).catch(() => null))) return;
      }
    }
  }

  call<T>(name: string, ...args: readonly string[]): Promise<T> {
    return this._ask(WALK, name, ...args);
  }

  /** What the game has asked the container for, with what it gave along. */
  async asked(name: string): Promise<string[]> {
    const all = await this._ask<[string, unknown][]>('', 'asked');
    return all.filter(([each]) => each === name).map(([, about]) => JSON.stringify(about));
  }

  choose(name: string, value: unknown): Promise<void> {
    return this._ask('', 'choose', name, value);
  }

  /** Something happens to the game. */
  async happens(name: string, event: object = {}): Promise<void> {
    await this._page.evaluate(`tell(${JSON.stringify(name)}, ${JSON.stringify(event)})`);
  }

  wait(ms: number): Promise<void> {
    return this._page.waitForTimeout(ms);
  }

  async photograph(name: string): Promise<void> {
    await this._page.screenshot({ path: `${PICTURES}/host-${name}.png` });
  }

  async close(): Promise<void> {
    await this._page.close();
    this._server.close();
  }

  private _ask<T>(...args: readonly unknown[]): Promise<T> {
    return this._page.evaluate<T>(`ask(${args.map((arg) => JSON.stringify(arg)).join(', ')})`);
  }
}
