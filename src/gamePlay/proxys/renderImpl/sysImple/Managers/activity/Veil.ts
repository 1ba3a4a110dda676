import type { View } from '#engine';
import { pointer, timer } from '#engine';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { TapRing } from '#src/game/orv/render/sysTools/comp/TapRing';

/** Ms after which the page shows whatever the server says, or doesn't. */
const LONGEST = 5000;

/** Hides a page until the server has told how things stand there: before that it would say untrue things, such as that all is claimed. */
export class Veil {
  private _page: View | null = null;
  private _ring: TapRing | null = null;
  /** These still show what they were told. */
  private readonly _told = new WeakSet<View>();

  cover(page: View): void {
    this.lift();
    if (this._told.has(page)) return;
    this._page = page;
    // Whatever places pages and lays the shield under them goes by what is visible.
    Object.assign(page, { alpha: 0, mouseEnabled: false });
    this._ring = OrvRender.myTips.addChild(new TapRing());
    const { x, y } = OrvRender.myTips.globalToLocal(pointer.x, pointer.y);
    Object.assign(this._ring, { x, y });
    timer.once(LONGEST, this, this.lift);
  }

  told(page: View): void {
    this._told.add(page);
    this.lift();
  }

  lift(): void {
    timer.clear(this, this.lift);
    if (this._page) Object.assign(this._page, { alpha: 1, mouseEnabled: true });
    this._page = null;
    this._ring?.destroy();
    this._ring = null;
  }
}
