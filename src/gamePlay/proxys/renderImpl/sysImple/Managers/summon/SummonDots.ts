/*
 * Works out which draws the player could make now and passes this to RDBinder, for the bell as a
 * whole and for its single parts. It reads the bag, the points, the free chances and the
 * neighbours anew on each call and keeps nothing. Points, free draws and the gift go out by
 * sendTip; draws that use up items go out by invite.
 */
import type { ManagerBase } from '#game';
import { RDBinder, RDType, SysRef } from '#game';
import { heldOf } from './drawPrice';
import { neighbours } from './neighbours';
import type { SummonPools } from './SummonPools';
import { SummonTpl } from './SummonTpl';
import { SummonType } from './SummonType';

const SUMMON = 26;
const WISH = 43;
const WISH_PAPER = 207013;
const GIFTS = 447;
const TEN = 10;

/** Tells what waits to be drawn. */
export function showSummonDots(
  manager: ManagerBase,
  pools: SummonPools,
  /** Points for a draw of their own. */
  needed: number,
): void {
  // While the bell is closed to the player everything but the gift stays dark.
  const isOpen = SysRef.funcopenManager.sysAvailable(SUMMON);
  // For draws, to be claimed beside the bell.
  const gift = neighbours.recDeliManager?.rdTip[GIFTS] ?? false;
  // An id of 0 or less means there is no such way to pay. The price is for one draw: at 2 tickets
  // each, 20 must be held.
  const canPay = (id: number, count: number): boolean => id > 0 && heldOf(id) >= count * TEN;
  const { FRIENDSHIP, ADVANCE, WISH_FIRE } = SummonType;
  const friends = pools.rowOf(FRIENDSHIP);
  const far = pools.rowOf(ADVANCE);
  // For the far bell only tickets count here, not what else could pay for it; the friends' bell
  // accepts either of its two means.
  const lit = {
    points: isOpen && pools.points >= needed,
    friend:
      isOpen &&
      !!friends &&
      (canPay(friends.itemCostId, friends.itemCostCount) || canPay(friends.resCostId, friends.resCostCount)),
    free: isOpen && !!far && pools.restFreeChance(ADVANCE) > 0,
    far: isOpen && !!far && canPay(far.itemCostId, far.itemCostCount) && !isTight(far),
    wish:
      isOpen &&
      !neighbours.wishSummonMan?.isHasUI() &&
      SysRef.funcopenManager.sysAvailable(WISH) &&
      heldOf(WISH_PAPER) >= TEN &&
      !isTight(pools.rowOf(WISH_FIRE)),
  };
  // One rare draw is enough to light this, while the tickets of the other bells must suffice for
  // ten.
  const rare = isOpen && canDraw(SummonTpl.queryByType(SummonType.RARE));
  // The bell's own dot gathers the parts below. A new part must be added here or in the next line
  // too, or the way to it stays dark.
  RDBinder.sendTip(manager, RDType.SUMMON, lit.points || lit.free || gift);
  RDBinder.invite(manager, RDType.SUMMON, lit.friend || lit.far || lit.wish || rare);
  RDBinder.sendTip(manager, RDType.SUMMON_INTER, lit.points);
  RDBinder.invite(manager, RDType.SUMMON_RARE, rare);
  RDBinder.sendTip(manager, RDType.SUMMON_ADV, lit.free || gift);
  RDBinder.invite(manager, RDType.SUMMON_ADV, lit.far);
  RDBinder.invite(manager, RDType.SUMMON_FRIEND, lit.friend);
  RDBinder.invite(manager, RDType.SUMMON_WISH, lit.wish);
  RDBinder.sendTip(manager, GIFTS, gift);
}

/** A pool that never allows more than ten draws can't ask for ten. */
const isTight = (tpl: SummonTpl | null): boolean => !!tpl && tpl.limitCnt > 0 && tpl.limitCnt <= TEN;

/** One draw, with the pool's own tickets. */
const canDraw = (tpl: SummonTpl | null): boolean => !!tpl && heldOf(tpl.itemCostId) >= tpl.itemCostCount;
