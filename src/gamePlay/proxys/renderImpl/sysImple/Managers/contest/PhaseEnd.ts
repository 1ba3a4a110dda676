import { timer } from '#engine';

/** Asks how a contest stands once its phase is over, also while its page is closed: red dots follow from it. */
export class PhaseEnd {
  constructor(
    private readonly _page: { readonly isOpen: boolean },
    private readonly _ask: () => void,
  ) {}

  /** The phase lasts so many seconds. */
  await(seconds: number): void {
    timer.clear(this, this._over);
    if (seconds > 0) timer.once(1000 * (seconds + 1), this, this._over);
  }

  private _over(): void {
    // The page has clocks of its own.
    if (!this._page.isOpen) this._ask();
  }
}
