/*
 * Turns a chapter milestone into the gift its cell shows, with the stars of that chapter as
 * progress. Claiming sends the chapter and the milestone's bit.
 */
import type { StarGift } from '#game';
import { StarGiftCell, SysRef } from '#game';
import type { Milestone } from './TombRwdPanel';
import { BIT } from './TombRwdPanel';
import { TombAsk } from './tombRules';

/** A reward for the stars of a chapter. */
export class TombTaskRwdCell extends StarGiftCell<Milestone> {
  protected override giftOf({ isGet: state, num: stars, tpl }: Milestone): StarGift {
    const { chapter, rwd, starNum: need, task: words } = tpl;
    // A need of 20 sends 2, the same bit that milestonesOf tests.
    const claim = () =>
      SysRef.sendRpcNotice('2.162', { nQuerytype: TombAsk.CHAPTER, nParm1: chapter, nParm2: need / BIT });
    return { words, stars, need, rwd, state, claim };
  }
}
