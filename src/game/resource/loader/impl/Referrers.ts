import { loader, timer } from '#engine';
import { ResUrls } from '../ResUrls';
import { releaseDelay } from './releaseDelay';

/** Who uses the resource at each URL. What nobody uses any more goes after a while. */
export class Referrers {
  private readonly _resRef = new Map<string, Set<object>>();
  /** When the last user let go. */
  private readonly _awaitClearT = new Map<string, number>();

  add(refer: object, url: string): void {
    const refers = this._resRef.get(url);
    if (refers) refers.add(refer);
    else this._resRef.set(url, new Set([refer]));
    this._awaitClearT.delete(url);
  }

  /** Whether it was the last one. */
  remove(refer: object, url: string): boolean {
    const refers = this._resRef.get(url);
    if (!refers?.delete(refer) || refers.size) return false;
    this._resRef.delete(url);
    return true;
  }

  awaitRelease(url: string, clearNow: boolean): void {
    if (clearNow) {
      release(url);
      return;
    }
    if (!this._awaitClearT.size) timer.loop(900, this, this.check, [false]);
    this._awaitClearT.set(url, timer.now);
  }

  check(clearNow: boolean): void {
    const delay = clearNow ? 0 : releaseDelay();
    for (const [url, since] of this._awaitClearT) {
      if (timer.now - since < delay) continue;
      this._awaitClearT.delete(url);
      release(url);
    }
    if (!this._awaitClearT.size) timer.clear(this, this.check);
  }
}

/** Atlases of panels stay, as their views do. */
function release(url: string): void {
  if (!ResUrls.getMe().isResTypePath(url, 'uiAtlas')) loader.release(url);
}
