import { TplParser } from '#src/game/resource/pattern/resource/templates/TplParser';
import { boughtTimes, canBuyAny, packsWith } from '../item/paidOffers';
import { ItemTips } from './ItemTips';

declare module '#game' {
  interface LocalNotices {
    /** How often the player has bought a paid pack. */
    rechargechanged: unknown;
  }
}

/** Heroes above this level are offered nothing. */
const LIMIT_LEVEL = 1354; // 推荐付费道具的最高英雄等级；也是家园互助每日得情谊的上限
/** Rows of packs that show at once. */
const MOST = 2;

/** Explains an item that a hero lacks, and sells the packs that hold it. */
export class RmbItemTips extends ItemTips {
  get limitLevel(): number {
    return TplParser.getMe().getGpV(LIMIT_LEVEL);
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({ rechargechanged: this._packsChanged });
  }

  protected override renderInfo(): void {
    super.renderInfo();
    const { _info: info, _ui } = this;
    const { boxChip, boxShop, boxSkill, listItem } = _ui;
    const packs = packsWith(info.dwBaseId);
    boxShop.visible = true;
    boxChip.visible = boxSkill.visible = false;
    listItem.array = packs.map((tpl) => ({ tpl, info, bought: boughtTimes(tpl.id) }));
    const columns = Math.min(2, Math.max(1, packs.length));
    const { cellWidth, spaceX } = listItem;
    listItem.x = (boxShop.width - (columns * cellWidth - spaceX)) / 2;
    this.fit(listItem, MOST);
  }

  /** When the last one is sold out, there is nothing left to offer. */
  private _packsChanged(): void {
    if (canBuyAny(packsWith(this._info.dwBaseId))) this.refresh();
    else this.closeMe();
  }
}
