import { timer } from '../time/Timer';

/** Ms until a held finger taps, and from one tap to the next: they come faster and faster. */
const FIRST = 350;
const SLOW = 180;
const FAST = 60;
const FASTER = 12;

interface Held {
  taps: number;
}

/** Fingers that stay on a button for many small steps: they tap it again and again, until a tap has nothing left to do. */
export class HeldTaps {
  private readonly _fingers = new Map<number, Held>();

  /** `tap` says whether there is more to do. */
  begin(finger: number, tap: () => boolean): void {
    const held: Held = { taps: 0 };
    const go = (): void => {
      held.taps++;
      if (tap()) timer.once(Math.max(FAST, SLOW - FASTER * held.taps), held, go);
    };
    this._fingers.set(finger, held);
    timer.once(FIRST, held, go);
  }

  /** The finger was lifted. True when it has tapped meanwhile: lifting it is no tap then. */
  end(finger: number): boolean {
    const held = this._fingers.get(finger);
    if (!held) return false;
    this._fingers.delete(finger);
    timer.clearAll(held);
    return held.taps > 0;
  }

  /** What they ask for is refused: they tap no more, and lifting them is still no tap. */
  stop(): void {
    for (const held of this._fingers.values()) timer.clearAll(held);
  }

  reset(): void {
    for (const finger of [...this._fingers.keys()]) this.end(finger);
  }
}
