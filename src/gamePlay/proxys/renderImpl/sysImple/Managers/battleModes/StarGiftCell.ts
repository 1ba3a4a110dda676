import type { PerkLook } from '../activity/PerkRow';
import { PerkRow } from '../activity/PerkRow';
import type { ClaimState } from './starGifts';
import { Claim } from './starGifts';

/** What so many stars give. */
export interface StarGift {
  /** Markup. */
  readonly words: string;
  readonly hint?: string;
  /** Won so far, and needed. */
  readonly stars: number;
  readonly need: number;
  /** "701001_500|206006_1" */
  readonly rwd: string;
  readonly state: ClaimState;
  claim(): void;
  /** Where the stars that lack are won, if there is a way. */
  go?(): void;
}

const looks = { [Claim.FAR]: 'open', [Claim.GOT]: 'got', [Claim.DUE]: 'ready' } as const;

/** A row of `StarGifts`. */
export abstract class StarGiftCell<T = unknown> extends PerkRow<T> {
  protected abstract giftOf(entry: T): StarGift;

  protected override lookOf(entry: T): PerkLook {
    const { go, hint, need, rwd, stars, state, words } = this.giftOf(entry);
    return {
      text: hint ? `${words}：{c:5A5A5A s:20 ${hint}}` : words,
      progress: [stars, need],
      unit: '星',
      items: rwd,
      state: looks[state],
      hasNoWay: !go,
    };
  }
  protected override claim(entry: T): void {
    this.giftOf(entry).claim();
  }
  protected override go(entry: T): void {
    this.giftOf(entry).go?.();
  }
}
