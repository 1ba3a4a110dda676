import { mainLoop, timer } from '#engine';

/** A quiet line is asked after so long, in ms. */
const quiet = 1800;
/** An answer after this is late. */
const late = 3000;
const mostStrikes = 5;

/** Asks a quiet server whether it still hears us. */
export class Ping {
  private _lastReceived = 0;
  private _asked = 0;
  private _isWaiting = false;
  private _strikes = 0;
  private _ticks = 0;

  constructor(
    private readonly _ask: (time: number) => void,
    /** Too many answers in a row came late or never. */
    private readonly _lost: () => void,
  ) {}

  start(): void {
    this._isWaiting = false;
    this._strikes = 0;
    timer.loop(1000, this, this._check);
    // Nobody tells a sleeping device that its line is gone.
    mainLoop.on('woke', this, this._lost);
  }

  stop(): void {
    timer.clear(this, this._check);
    mainLoop.off('woke', this, this._lost);
  }

  /** Whatever it is, something has arrived. */
  heard(): void {
    this._lastReceived = timer.now;
  }

  answered(): void {
    if (this._isWaiting) this._strikes = 0;
    this._isWaiting = false;
  }

  private _check(): void {
    const { now } = timer;
    this._ticks++;
    if (this._isWaiting) {
      if (now - this._asked <= late) return;
      this._isWaiting = false;
      if (++this._strikes > mostStrikes) this._lost();
    } else if (this._ticks % 2 === 0 && now - this._lastReceived >= quiet) {
      this._ticks = 0;
      this._asked = now;
      this._isWaiting = true;
      this._ask(Math.floor(now));
    }
  }
}
