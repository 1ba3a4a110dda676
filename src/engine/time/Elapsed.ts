/** Ms by which calendar and frames may differ: whatever is more was a sleep in which the frames' clock stood still, or somebody set the calendar. */
const DRIFT = 1000;
/** Ms without a frame after which the page was away: no browser lets a hidden one wait so long. */
const SLEEP = 300_000;
/** Ms by which the calendar may have run ahead of a player who was away: a new line would disturb more than clocks that are early. */
const EARLY = 20_000;

/** How long it is since the last frame. The frames' clock alone doesn't know: it stands still while some devices sleep. */
export class Elapsed {
  private _frames = performance.now();
  private _calendar = Date.now();
  private _wasAway = false;
  /** Ms that nobody knows: it slept, or somebody set the calendar meanwhile. */
  private _doubt = 0;

  /** The player has left the page, maybe only for a moment between two frames. */
  left(): void {
    this._wasAway = true;
  }

  /** A frame begins. `wakes` is true after a long sleep, or when nobody but the server knows what time it is. */
  next(isHidden: boolean): { readonly ms: number; readonly wakes: boolean } {
    const frames = performance.now();
    const calendar = Date.now();
    const counted = frames - this._frames;
    const passed = calendar - this._calendar;
    const differs = passed - counted > DRIFT;
    // Under the player's eyes it may as well be a phone that has set its clock.
    const isUnclear = differs && !this._wasAway && passed <= SLEEP;
    const ms = differs && !isUnclear ? passed : counted;
    if (differs && this._wasAway) this._doubt += passed - counted;
    const wakes = ms > SLEEP || isUnclear || (!isHidden && this._doubt > EARLY);
    if (!isHidden) this._doubt = 0;
    this._frames = frames;
    this._calendar = calendar;
    this._wasAway = isHidden;
    return { ms, wakes };
  }
}
