import { timer } from '#engine';

const SECOND = 1000;

/** Counts the frames of each second. */
export class FrameRate {
  /** As expected until the first second is over. */
  fps = 60;
  private _frames = 0;
  private _since = timer.now;

  constructor() {
    timer.frameLoop(1, this, this._count);
  }

  private _count(): void {
    this._frames++;
    const passed = timer.now - this._since;
    if (passed < SECOND) return;
    this.fps = Math.round((this._frames * SECOND) / passed);
    this._frames = 0;
    this._since = timer.now;
  }
}
