import type { Sprite } from '#engine';
import type { ItemRecord } from '../../../../logicImpl/ItemRecord';
import { SysRef } from '../../SysRef';

interface ItemTip {
  openTips(item: ItemRecord, attachObj: Sprite | null, canOper?: boolean): void;
}
interface GearTip {
  openTips(item: ItemRecord, showBtn?: boolean, openByBag?: boolean): void;
}
interface Tip<Info = ItemRecord> {
  open(info: Info, attachObj?: Sprite | null, oper?: boolean, takeOff?: boolean, hide?: boolean): void;
}

/** Tips by the names that their features give them in `SysRef`. Those of features to come are missing. */
interface Tips {
  readonly itemTips: ItemTip & { openId(dwBaseId: number): void };
  readonly rmbItemTips: { readonly limitLevel: number; openId(dwBaseId: number): void };
  readonly equipTip: GearTip;
  readonly fragmentTips: ItemTip;
  readonly selectTips: Tip;
  readonly chipItemTips?: ItemTip;
  readonly chipTips?: Tip;
  readonly runeTips?: Tip;
  readonly gemTips?: Tip;
  readonly cardSoulTip?: ItemTip;
  readonly jewelTip?: GearTip;
  readonly fairyTips?: GearTip;
  readonly szTips?: { open(item: ItemRecord, attachObj: null, oper: boolean, topFunID: number, hide: boolean): void };
  readonly weaponStorePiecesTips?: ItemTip;
  readonly badgeTip?: Tip<{ readonly itemObj: readonly object[]; readonly index: number }>;
  readonly itemBatchUsePanel?: { batchUse(item: ItemRecord): void };
}

export const tips = SysRef as unknown as Tips;
