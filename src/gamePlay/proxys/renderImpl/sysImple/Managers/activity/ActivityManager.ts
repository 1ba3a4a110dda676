/*
 * Turns server messages about activities into shared state and passes the news on to the rest of
 * the client. The handlers joined in `initManager` store the blocked ids and the purchase records,
 * then send local calls such as `rechargechanged`, on which `CardTableGift` redraws. The pack
 * methods read those records together with the `RmbTpl` and `ReChargeTpl` tables to judge what can
 * still be had. Panels that stand alone are kept in a map, from which `openAct` picks one.
 */
import type {
  pbLuaOARechargePack,
  pbSyncAllLuaOARechargPackInfo,
  pbSyncBlockMainIds,
  pbSyncResValues,
  stClickOAItem,
} from '#netData';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { UtilTool } from '#src/game/orv/render/sysTools/utils/UtilTool';
import { afterTables } from '#src/game/resource/loader/afterTables';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { WealthType } from '#src/gamePlay/proxys/logicImpl/types/WealthType';
import { ManagerBase } from '../../ManagerBase';
import { neighboursOf } from '../../neighboursOf';
import { SysRef } from '../../SysRef';
import { UIStage } from '../../UIStage';
import { tellShort } from '../economy/leadToMore';
import { ReChargeTpl } from '../economy/ReChargeTpl';
import { RmbTpl } from '../economy/RmbTpl';
import { ItemGetPanel } from '../item/ItemGetPanel';
import type { ActFrameManager } from './ActFrameManager';
import type { ActivityBase } from './ActivityBase';
import { ActivityMainTpl } from './ActivityMainTpl';
import { CardTableGift } from './CardTableGift';
import { HeldEntries } from './HeldEntries';

const VIP_TOO_LOW = 354; // 达到&0&后开放
/** From this level on they count anew, as super VIP. */
const SUPER = 10;

/** Has its own words for some of its claims. */
interface DrawChoice {
  readonly qianchouFrame?: {
    readonly qianchouManager: {
      readonly actStateInfo: { readonly subid: readonly number[] } | null;
      getSpecialStr(mainid: number, subid: number): string;
    };
  };
}

/** What all activities share: which are blocked, what was bought, and what a claim has given. */
export class ActivityManager extends ManagerBase {
  blockOA: readonly number[] = [];
  blockOAType: readonly number[] = [];
  /** Purchases of paid packs, by recharge number. */
  chargeData: Readonly<Record<number, pbLuaOARechargePack>> = {};
  /**
   * By sub type: `openAct` looks panels up by `tpl.subType`, so the `type` given to `registerAct`
   * and `hasAct` must be that number. A second panel for the same number replaces the first.
   */
  private readonly _acts = new Map<number, ActivityBase>();

  protected override initManager(): void {
    this.follow({
      '28.12': this._claimed,
      '13.40': this._setWealth,
      '13.82': ({ items }) => items.length > 0 && ItemGetPanel.showPanel(items),
      '28.122': this.updateBlock,
      '28.14': this._listPurchases,
      '28.15': ({ packinfo }) => packinfo && this._bought(packinfo),
      '28.20': (entries) => HeldEntries.getMe().note(entries),
      '28.29': this.actLevlelOpen,
      masterLevelChange: this.actLevlelOpen,
      // Only now all that the player has is known.
      '2.47': afterTables(this.actLevlelOpen),
    });
  }

  // --- Activities
  /** Whether the window of this type has a single panel. */
  isSingleOA(type: number): boolean {
    const { list } = TplTable.getTbl(ActivityMainTpl).getTplInfo(0, { type });
    // Counts distinct sub types, not rows: several entries of one sub type still make a single
    // panel, while a type without rows gives 0 and so false.
    return new Set(list.map(({ subType }) => subType)).size === 1;
  }

  isBlock(id: number): boolean {
    return this.blockOA.includes(id);
  }

  /** A panel that stands alone, for windows that have none of their own for its sub type. */
  registerAct(type: number, manager: ActivityBase): void {
    this._acts.set(type, manager);
  }

  hasAct(type: number): boolean {
    return this._acts.has(type);
  }

  openAct(tpl: ActivityMainTpl, master: ActFrameManager): void {
    // Nothing happens for a sub type that has no panel here; `hasAct` tells beforehand.
    this._acts.get(tpl.subType)?.open(tpl, master);
  }

  /** Announces the activities again when one may show by now. */
  actLevlelOpen(): void {
    // Nothing is announced until the entries are held, the player is in `HomeMode` and `anyIsFree`
    // holds. The entries then go out once more under 28.4, which the notice panel follows to
    // redraw.
    const held = HeldEntries.getMe();
    if (held.all && SysRef.funEntranceManager.HomeMode && held.anyIsFree)
      UtilTool.fakeReceive('28.4', held.filter(held.all));
  }

  updateBlock({ blockids, blocktypes }: pbSyncBlockMainIds): void {
    // True when something is blocked now or was before, so lifting the last block counts too and
    // only empty after empty is passed over. It has to be worked out before the old lists are
    // overwritten below.
    const isChange = blockids.length + blocktypes.length + this.blockOA.length + this.blockOAType.length > 0;
    this.blockOA = blockids;
    this.blockOAType = blocktypes;
    if (!isChange) return;
    UIStage.getMe().closeALLFloatUI();
    SysRef.sendCall('funcConditionInited', null);
  }

  // --- Packs
  getChargeData(id: number): pbLuaOARechargePack | null {
    return this.chargeData[id] ?? null;
  }

  canBuyLibaoMore(id: number): boolean {
    // No record means never bought, which is true without a look at the limit. With a limit of 3,
    // a record of 2 still gives true and one of 3 gives false; a recorded pack that the table
    // lacks has a limit of 0.
    const bought = this.getChargeData(id)?.boughttimes;
    return bought === undefined || bought < (RmbTpl.queryByID(id)?.limitCnt ?? 0);
  }

  /** Whether a pack can be had for nothing; with `isShowResTip`, also for what the player holds. `isTip` tells why not. */
  getRechargeTip(id: number, isShowResTip = false, isTip = false): boolean {
    const pack = RmbTpl.queryByID(id);
    // An unknown or used up pack ends here without a message, even with `isTip`. Here a missing
    // record counts as 0 purchases and is held against the limit.
    if (!pack || (this.getChargeData(id)?.boughttimes ?? 0) >= pack.limitCnt) return false;
    if (MyLogicData.VipLev < pack.vip) {
      // Level 10 still reads `vip10`, while 12 reads `svip2`.
      const level = pack.vip > SUPER ? `svip${pack.vip - SUPER}` : `vip${pack.vip}`;
      if (isTip) SendMsgTools.messageLocalText(VIP_TOO_LOW, [level]);
      return false;
    }
    const goods = ReChargeTpl.queryByID(id);
    // A row in `ReChargeTpl` settles the matter: the pack is free only at a price of 0. Only packs
    // without such a row go on to be weighed against what the player holds.
    if (goods) return goods.needMoney === 0;
    if (!pack.resType || !isShowResTip) return false;
    const isEnough = MyLogicData.data.wealth.getNumByType(pack.resType) >= (pack.resNum ?? 0);
    // Past this line the answer is already false, and what is left only chooses the words for it.
    if (isEnough || !isTip) return isEnough;
    if (pack.resType === WealthType.YB) SendMsgTools.msgByOper('28.197', 4);
    else tellShort(pack.resType);
    return false;
  }

  /** Offers these packs. */
  openRMBPanel(rwds: readonly number[], title: string): void {
    CardTableGift.getMe().showPanel(RmbTpl.onOffer(rwds), false, title);
  }

  private _listPurchases(body: pbSyncAllLuaOARechargPackInfo): void {
    // Replaces all earlier records, so a pack that is not in the message counts as never bought.
    // The call carries no number, unlike the one in `_bought`, which names the pack that changed.
    this.chargeData = Object.fromEntries(body.infos.map((info) => [info.rechargeindex, info]));
    SysRef.sendCall('rechargechanged', null);
  }

  private _bought(pack: pbLuaOARechargePack): void {
    this.chargeData = { ...this.chargeData, [pack.rechargeindex]: pack };
    SysRef.sendCall('rechargechanged', null, pack.rechargeindex);
  }

  private _claimed({ code, mainid, subid }: stClickOAItem): void {
    const draws = neighboursOf<DrawChoice>().qianchouFrame?.qianchouManager;
    const own = code === 0 && draws?.actStateInfo?.subid.includes(mainid) ? draws.getSpecialStr(mainid, subid) : '';
    // The words are empty for a failed claim and for activities outside the draws; the general
    // message for the code is shown then.
    if (own) SendMsgTools.message(own);
    else SendMsgTools.msgByOper('28.12', code);
  }

  private _setWealth({ infos }: pbSyncResValues): void {
    const { wealth } = MyLogicData.data;
    for (const { resid: type, value } of infos) {
      // Must be taken before `sv` overwrites the old amount: with 420 held and a new value of 500
      // it is 80, and spending makes it negative.
      const changed = Number(value) - wealth.getNumByType(type);
      wealth.sv(type, value);
      SysRef.sendCall('updateBagWealth', { type, finalValue: value, changed }, type);
    }
  }
}
