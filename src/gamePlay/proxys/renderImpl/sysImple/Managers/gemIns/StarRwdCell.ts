/*
 * Translates a StarCell into the gift row that the reward panel shows, with the actions for
 * claiming and for going to win more stars.
 */
import type { StarGift } from '#game';
import { StarGiftCell, StrTools } from '#game';
import type { StarCell } from './StarRwdBox';
import { StarRwdPanel } from './StarRwdPanel';

const COLLECT = 1089; // 集齐&0&星

/** What a chest of a board holds. */
export class StarRwdCell extends StarGiftCell<StarCell> {
  protected override giftOf({ board, row: { need, rwd }, stars, state }: StarCell): StarGift {
    const closing = (act: () => void) => () => {
      act();
      StarRwdPanel.getMe().closeMe();
    };
    const claim = closing(() => board.claimStars(need));
    // Chapter 0 lets the board pick the first open chapter that still lacks stars.
    const go = closing(() => {
      board.chapter = 0;
    });
    return { words: StrTools.getLocalText(COLLECT, [need]), stars, need, rwd, state, claim, go };
  }
}
