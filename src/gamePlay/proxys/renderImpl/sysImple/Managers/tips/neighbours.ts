/*
 * Declares, as types alone, the members of other panels that tips call, and exports one object,
 * `tips`, through which they are reached. An optional member may be absent, so callers test it
 * first, as `showHero` does before it closes anything. `tipOf.ts` picks a tip by its key here and
 * checks the arguments it passes against the type of that key.
 */
import type { Sprite } from '#engine';
import { neighboursOf } from '../../neighboursOf';
import type { GridItem } from '../grid/GridItem';
import type { ChipRow } from './ChipTplsHasBgCell';

export interface ItemTip {
  openTips(item: GridItem, attachObj: Sprite | null, canOper?: boolean): void;
}
export interface GearTip {
  openTips(item: GridItem, showBtn?: boolean, openByBag?: boolean): void;
}
/**
 * Only `info` must be given. The rest go by position, so a caller that wants `hide` has to fill in
 * three others first, as gems do with `null, true, false, hide`.
 */
interface Tip<Info = GridItem> {
  open(info: Info, attachObj?: Sprite | null, oper?: boolean, takeOff?: boolean, hide?: boolean): void;
}

/** Tips by the names that their features give them in `SysRef`. Those of features to come are missing. */
export interface Tips {
  /**
   * Not optional, because `openTipOf` falls back on it without a check.
   */
  readonly itemTips: ItemTip & { openId(dwBaseId: number): void };
  readonly rmbItemTips: { readonly limitLevel: number; openId(dwBaseId: number): void };
  readonly equipTip: GearTip;
  readonly fragmentTips: ItemTip;
  readonly selectTips: Tip & { closeMe(): void };
  readonly chipItemTips: ItemTip & { formatHTML(desc: string, id: number): readonly ChipRow[] };
  readonly chipTips?: Tip;
  readonly runeTips?: Tip;
  readonly gemTips?: Tip;
  readonly cardSoulTip?: ItemTip;
  readonly jewelTip?: GearTip;
  readonly fairyTips?: GearTip;
  /**
   * The fourth argument is a number here and not the `takeOff` flag, so this one does not fit
   * `Tip`.
   */
  readonly szTips?: { open(item: GridItem, attachObj: null, oper: boolean, topFunID: number, hide: boolean): void };
  readonly weaponStorePiecesTips?: ItemTip;
  readonly fateTips?: Tip;
  readonly graphTips?: { openItem(dwBaseId: number): void };
  readonly grimoiresTips?: { openItem(dwBaseId: number): void };
  readonly fashionPrevPanel?: { openItem(dwBaseId: number): void };
  readonly badgeTip?: Tip<{ readonly itemObj: readonly object[]; readonly index: number }>;
  // --- What tips lead to
  readonly batchComPanel?: { showPanel(count: number, id: number): void };
  readonly cardSoulResolveTip?: Tip;
  readonly cardLibraManager?: { openCardPanel(cardId: number): void };
  readonly shopManager?: { closeMe(): void };
  readonly vaultTips?: Tip;
  readonly itemSellPanel?: { open4Sell(items: readonly GridItem[]): void };
  readonly gemBagDerive?: { showMe(gear: GridItem): void };
  readonly equiplistPanel?: Tip<{ readonly index: number; readonly equip: GridItem; readonly cardid: number }>;
  /** A rose is given to somebody. */
  readonly roseManager?: { readonly itemID: number; use(): void };
  readonly itemBatchUsePanel?: { batchUse(item: GridItem): void };
}

export const tips = neighboursOf<Tips>();
