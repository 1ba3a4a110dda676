import type { Sprite } from '#engine';
import type { ManagerBase } from '#game';
import { neighboursOf } from '#game';

/** Features that steps of guides speak to, as soon as there are such. */
interface Neighbours {
  /** The runner. */
  readonly guysManager?: {
    open(level: number, flag: boolean): void;
    pause(): void;
    resume(): void;
    getEventView(): Sprite | null;
  };
  readonly heroExpdManager?: ManagerBase & {
    /** The row of a level; null while the list still scrolls. */
    hilightLev(index: number): Sprite | null;
    finishHilightLev(): void;
  };
  /** Tells how it all began. */
  readonly storyManager?: { playOpening(done: () => void): void };
  /** Hero draws. */
  readonly summonManager?: ManagerBase;
}

export const neighbours = neighboursOf<Neighbours>();
