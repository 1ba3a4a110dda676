import { timer } from '#engine';
import { single } from '#src/kelto/framework/single';
import { mainScreen } from './MainBars';
import type { ManagerBase } from './ManagerBase';
import { Panels } from './Panels';

/** Ms in which what the login has brought reaches the windows. */
const SETTLING = 300;
/** Ms between two looks whether what loads has come. */
const LOOK = 100;

/** Opens a window again. False when it can't be had any more, as when its event has ended. */
export type WayBack = () => boolean;
/** Windows that were left together, or a page of one. */
interface Left {
  readonly ways: ReadonlyMap<object, WayBack>;
  /** They stood above the hunting ground, not in the city. */
  readonly onHunt: boolean;
}

const isOnHunt = (): boolean => mainScreen().autoHuntingManager?.isOpen ?? false;
/** Some battle has the screen. */
const isFighting = (): boolean => mainScreen().funEntranceManager?.HomeMode === false && !isOnHunt();

/**
 * The windows that the player has gone through: when the one that they went on to closes, those that they came from open again, as
 * they were left. A lost connection closes all; the window that was opened from the main screen comes back after it.
 */
export class WaysBack {
  private _left: Left[] = [];
  private _door: ManagerBase | null = null;
  private _isReturning = false;
  /** The line was lost there: the window comes back wherever the player is, also on the hunt. */
  private _isCut = false;

  constructor(
    private readonly _showsWindows: () => boolean,
    /** The window that the player has opened first of those that are there. */
    private readonly _first: () => ManagerBase | null,
    /** Nothing leads back there any more. */
    private readonly _forgotten: (place: object) => void,
  ) {}

  /** What opens now is what the player has left. */
  get isReturning(): boolean {
    return this._isReturning;
  }

  /** Where the player comes back to next. */
  get last(): object | undefined {
    return this._left.at(-1);
  }

  /** Whether the player would still come back there. */
  leadsTo(place: object): boolean {
    return this._left.some(({ ways }) => ways.has(place));
  }

  /** From the main screen. */
  enter(door: ManagerBase): void {
    this._door = door;
  }

  /** Nothing has led there that the player would come back to. What only lies above others, such as gains, delays those that come back with the line. */
  begin(liesAbove = false): void {
    if (this._isReturning || (liesAbove && this._isCut)) return;
    this._forget(0);
    this._isCut = false;
  }

  /** The player goes on from there to another place. Those without a way back are forgotten. */
  leave(places: readonly (readonly [place: object, open: WayBack | null])[], next?: object): void {
    // Who has come round to where they were doesn't walk the whole circle back.
    const at = this._left.findIndex(({ ways }) => !!next && ways.has(next));
    if (at >= 0) this._forget(at);
    const ways = new Map(places.flatMap(([place, open]) => (open ? [[place, open] as const] : [])));
    if (ways.size) this._left.push({ ways, onHunt: isOnHunt() });
  }

  /** From the one at this index on. */
  private _forget(at: number): void {
    const places = this._left.splice(at).flatMap(({ ways }) => [...ways.keys()]);
    for (const place of places) this._forgotten(place);
  }

  /** The player has closed a window: what was under way may open something else first. */
  closed(): void {
    if (this._left.length) timer.callLater(this, this._return);
  }

  /** A new login closes all windows. */
  loseLine(): void {
    // Some doors open the window of another manager.
    const window = this._door?.isOpen && this._door.uiLoader?.view?.onStage ? this._door : this._first();
    if (!window) return;
    this.leave([[window, window.wayBack()]]);
    this._isCut = true;
  }

  comeBack(): void {
    if (this._left.length) timer.once(SETTLING, this, this._return);
  }

  private _return(): void {
    const isElsewhere = isFighting() || this._left.at(-1)?.onHunt !== isOnHunt();
    if (this._showsWindows() || (!this._isCut && isElsewhere)) return;
    if (single(Panels).awaited.size) {
      timer.once(LOOK, this, this._return);
      return;
    }
    this._isCut = false;
    this._isReturning = true;
    let opens = false;
    while (!opens && this._left.length)
      opens = [...this._left.pop()!.ways.values()].filter((open) => open()).length > 0;
    this._isReturning = false;
  }
}
