import type { WishedHero } from '#game';

/** The hero whom a pool is to bring. */
export interface Wish extends WishedHero {
  /** The draw that brings them at the latest. */
  readonly reqCnt: number;
}
