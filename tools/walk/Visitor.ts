import { writeFile } from 'node:fs/promises';
import type { Browser, Page } from 'playwright-core';
import { Notice } from '../Notice';
import type { Region } from './isPlain';
import { isPlain } from './isPlain';
import { photograph } from './photograph';
import type { PictureKind } from './pictures';
import { PICTURES } from './pictures';
import { Screen } from './Screen';
import { spareDrawing } from './spareDrawing';
import { Traffic } from './Traffic';

/** The functions of test/walk/page.ts, which the page loads beside the game. */
type Call =
  'calm' | 'cover' | 'keepCity' | 'names' | 'show' | 'hide' | 'redraw' | 'rest' | 'picture' | 'pointOf' | 'shownAt';

/** Ms. */
const LIMIT = 120_000;

/** Ms from one look at what a section still loads to the next. */
const SETTLES = 700;

/** Ms from frame to frame while nothing is drawn. */
const UNSEEN = 4;
/**
 * Nobody sees the way in, so that nothing needs to be drawn there, and music that nobody hears would play as long as the page is open.
 */
const HURRY = `localStorage.setItem('login.agreement', '1');
  delete window.AudioContext;
  Object.defineProperty(document, 'hidden', { value: true, configurable: true });`;

/** A player in a page of their own. */
export class Visitor {
  /** What the page has complained about since this was last emptied. */
  readonly complaints = new Set<string>();

  private _screen = Screen.usual;
  /** Files on their way. */
  private _loading = 0;
  /** Where the game shows in the page; all of it if left out. */
  private _stage?: Region;

  private constructor(
    private readonly _page: Page,
    /** What the page has loaded, where that is counted. */
    readonly traffic: Traffic | null = null,
  ) {
    _page.on('request', () => this._loading++);
    for (const end of ['requestfinished', 'requestfailed'] as const)
      _page.on(end as 'requestfinished', () => this._loading--);
    _page.on('pageerror', (error) => this.complaints.add(error.stack ?? String(error)));
    _page.on('console', (message) => {
      if (message.type() === 'error') this.complaints.add(message.text());
    });
    _page.on('requestfailed', (request) => {
      const why = request.failure()?.errorText;
      // The game calls off what a closed panel no longer needs.
      if (why !== 'net::ERR_ABORTED') this.complaints.add(`${request.url()} failed: ${why}`);
    });
    _page.on('response', (response) => {
      if (response.status() >= 400) this.complaints.add(`${response.url()} answers ${response.status()}`);
    });
    _page.on('dialog', (dialog) => {
      this.complaints.add(dialog.message());
      void dialog.dismiss();
    });
  }

  /** `hasAgreed` as on an earlier visit: the game then opens by itself. Its files come unpacked: packing them takes seconds. */
  static async come(browser: Browser, url: string, account: string, hasAgreed = false): Promise<Visitor> {
    const extraHTTPHeaders: Record<string, string> = hasAgreed ? { 'Accept-Encoding': 'identity' } : {};
    const page = await browser.newPage({ viewport: Screen.usual, extraHTTPHeaders });
    await page.addInitScript(hasAgreed ? `${spareDrawing(UNSEEN)};${HURRY}` : spareDrawing());
    const visitor = new Visitor(page, hasAgreed ? null : await Traffic.of(page));
    await page.goto(`${url}?username=${account}&opening=no`);
    await visitor.call('calm');
    return visitor;
  }

  /** Someone who only looks at a page. */
  static async look(browser: Browser, url: string): Promise<Visitor> {
    const page = await browser.newPage({ viewport: { width: 1200, height: 800 } });
    await page.addInitScript(spareDrawing(200));
    const visitor = new Visitor(page);
    await page.goto(url, { waitUntil: 'networkidle' });
    visitor._stage = await page.evaluate(STAGE);
    return visitor;
  }

  /** The names of the page's own links. */
  links(): Promise<string[]> {
    return this._page.locator('nav a').allTextContents();
  }

  async follow(name: string): Promise<void> {
    await this._page.evaluate(`location.hash = ${JSON.stringify(name)}`);
    // On a busy machine the page still begins.
    await this._until(`document.querySelector('h1').textContent === ${JSON.stringify(name)}`);
    // Pictures are there, effects and movements have begun.
    do await this._page.waitForTimeout(SETTLES);
    while (this._loading > 0);
    await this._page.evaluate('drawn()');
  }

  /** Waits until what the scenes call so shows, and can be clicked. */
  async sees(name: string): Promise<void> {
    const begin = Date.now();
    while (!(await this.call('pointOf', name).catch(() => null))) {
      if (Date.now() - begin > LIMIT) {
        await this.photograph('lost');
        throw new Notice(`"${name}" never shows: see ${PICTURES}/lost.png. ${[...this.complaints].join('\n')}`);
      }
      await new Promise((done) => setTimeout(done, 100));
    }
  }

  /** Looks at the game on another screen from now on, or turns this one. */
  async turn(screen: Screen): Promise<void> {
    if (screen === this._screen) return;
    this._screen = screen;
    await this._page.setViewportSize(screen);
    // Its pictures and what stands where would still be those of the last screen.
    await this._until(FILLS_PAGE);
    await this.call('cover', String(screen.notch));
    await this.call('keepCity');
  }

  async click(name: string): Promise<void> {
    const { x, y } = await this.call<{ x: number; y: number }>('pointOf', name);
    await this._page.mouse.click(x, y);
  }

  async call<T>(name: Call, ...args: readonly string[]): Promise<T> {
    // As text: the functions of this file have been rewritten for Node.
    const code = `import('./js/walk.js').then((walk) => walk.${name}(...${JSON.stringify(args)}))`;
    let timer: NodeJS.Timeout | undefined;
    const late = new Promise<never>((_, fail) => {
      timer = setTimeout(() => fail(new Error('the page hangs')), LIMIT);
    });
    return Promise.race([this._page.evaluate<T>(code), late]).finally(() => clearTimeout(timer));
  }

  leave(): Promise<void> {
    return this._page.close();
  }

  /** As well as it can: a page that hangs has none. */
  async photograph(name: string): Promise<void> {
    const picture = await photograph(this._page, name).catch(() => null);
    if (picture) await this._look(picture, name);
  }

  /** Of the game that `keepCity` has stopped. */
  async savePicture(name: string, kind: PictureKind): Promise<void> {
    const picture = Buffer.from(await this.call<string>('picture', kind), 'base64');
    await writeFile(`${PICTURES}/${name}.${kind}`, picture);
    await this._look(picture, name);
  }

  private async _look(picture: Buffer, name: string): Promise<void> {
    if (await isPlain(picture, this._stage)) this.complaints.add(`${name} shows nothing`);
  }

  /** `waitForFunction` would make code of text, which the page forbids. */
  private async _until(isSo: string): Promise<void> {
    for (const end = Date.now() + LIMIT; !(await this._page.evaluate(isSo)); await this._page.waitForTimeout(50))
      if (Date.now() > end) throw new Notice(`It never comes true that ${isSo}`);
  }

  takeComplaints(): string[] {
    const complaints = [...this.complaints];
    this.complaints.clear();
    return complaints;
  }
}

/** As text: the functions of this file have been rewritten for Node. */
const STAGE = `(() => {
  const { x, y, width, height } = document.querySelector('main').getBoundingClientRect();
  return { left: Math.round(x), top: Math.round(y), width: Math.floor(width), height: Math.floor(height) };
})()`;
const FILLS_PAGE = `(() => {
  const { clientWidth, clientHeight } = document.querySelector('canvas') ?? {};
  return clientWidth === innerWidth && clientHeight === innerHeight;
})()`;
