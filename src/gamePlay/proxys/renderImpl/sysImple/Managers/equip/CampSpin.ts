import type { TabBar } from '#engine';
import { timer } from '#engine';

const FAST = 100;
const SLOW = 300;

/** Light that goes from camp to camp, ever slower, until it stops at the one that was drawn. */
export class CampSpin {
  /** Steps so far; -1 while it rests. */
  private _total = -1;
  private _target = 0;

  constructor(
    private readonly _tabs: TabBar,
    private readonly _stopped: () => void,
  ) {}

  get isRunning(): boolean {
    return this._total >= 0;
  }

  start(target: number): void {
    this._target = target;
    this._total = 0;
    this._step();
  }

  stop(): void {
    timer.clear(this, this._step);
    this._total = -1;
  }

  private _step(): void {
    const { _tabs, _target } = this;
    const last = _tabs.items.length - 1;
    this._total++;
    _tabs.selectedIndex = _tabs.selectedIndex >= last ? 0 : _tabs.selectedIndex + 1;
    if (this._total > 3 * last && _tabs.selectedIndex === _target) {
      this.stop();
      this._stopped();
    } else timer.once(this._total > 2 * last ? SLOW : FAST, this, this._step);
  }
}
