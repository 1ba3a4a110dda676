/*
 * Turns the rows of an event into wares, lists them and shows how much the player holds of their
 * currency. The wares are worked out anew at each read, from the rows and the counts the server
 * gave. Changes of bag or wealth refresh only the held amount, not the list.
 */
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { QueryTools } from '#src/gamePlay/proxys/logicImpl/QueryTools';
import { huodongshangdianUI } from '#views';
import { ItemTool } from '../item/ItemTool';
import { canPay, isSoldOut, Period } from '../ware/Ware';
import type { ActFrameManager } from './ActFrameManager';
import { ActivityImpl } from './ActivityImpl';
import type { EventWare } from './EventWare';

/** The shelf of an event: its rows say what each thing takes (`所需物品`) and how often it can be had. */
export abstract class EventShop extends ActivityImpl<huodongshangdianUI> {
  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, huodongshangdianUI);
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({ itemCmdUpdateBagItem: this._showHeld, updateBagWealth: this._showHeld });
  }

  /**
   * `needItems` is split at the underscore: `5_200` costs 200 of type 5, and a lone `5` has the
   * value 0. Only the first item of `rwd0` is sold, and a row without one is dropped.
   */
  get wares(): readonly EventWare[] {
    return this._subTpls.flatMap((tpl) => {
      const [item] = ItemTool.splitAsItems(tpl.rwd0);
      const [type = 0, value = 0] = tpl.needItems.split('_').map(Number);
      this.logError(tpl.subID, 'EventShop');
      const bought = this.getSubInfo(tpl.subID)?.nAwardedTime ?? 0;
      return item ? [{ tpl, item, bought, cost: { type, value }, limit: tpl.limitCnt, period: Period.EVER }] : [];
    });
  }

  /** The player can have something now. */
  get hasOffer(): boolean {
    return this.wares.some((ware) => !isSoldOut(ware) && canPay(ware));
  }

  protected override renderPanel(): void {
    this._ui.listItem.array = this.wares;
    this._showHeld();
  }

  /**
   * The currency of the first ware stands for the whole shelf. With no wares, or type 0, both
   * labels keep their text.
   */
  private _showHeld(): void {
    const type = this.wares[0]?.cost.type;
    if (!type) return;
    const { have, name } = QueryTools.getQuantityOfItems(type);
    this._ui.labCoin.text = `持有${name}`;
    this._ui.labNum.text = StrTools.getCurrencyStr(have);
  }
}
