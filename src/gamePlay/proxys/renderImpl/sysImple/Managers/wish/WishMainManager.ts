/*
 * Frames the pages of the altar and shows how many of three items the player holds. The boxes get
 * their icons and tips once, when the panel is built, while the counts are written on opening and
 * again when the bag or the wealth changes.
 */
import { EventSoundRes, ItemTips, ItemTpl, PageFrame, QueryTools, StrTools, SysRef } from '#game';
import { longshenjitanUI } from '#views';
import { ITEM_COST } from './wishItems';

/** The altar under the wishing tree: what burns on it, and a page for each of its rites. */
export class WishMainManager extends PageFrame<longshenjitanUI> {
  static override readonly FUN_ID = 43;
  protected override readonly bar = 'tabDragon';

  constructor() {
    super(longshenjitanUI);
  }

  protected override initManager(): void {
    this.followOpen({ itemCmdUpdateBagItem: this._showItems, updateBagWealth: this._showItems });
  }

  get View(): longshenjitanUI {
    return this._ui;
  }

  protected override initPanel(): void {
    super.initPanel();
    // Box and item are paired by index, so ITEM_COST needs an entry for each of the boxes, in the
    // same order.
    for (const [i, box] of this._boxes.entries()) {
      box.nodes.icon.resID = `${ItemTpl.queryByID(ITEM_COST[i])?.icon}.png`;
      box.on('click', this, () => ItemTips.getMe().openId(ITEM_COST[i]));
    }
  }

  protected override afterOpen(): void {
    SysRef.soundCtrl.playEffectSound(EventSoundRes.WISH_OPEN, true);
    this._showItems();
  }

  private get _boxes() {
    const { boxCost0, boxCost1, boxCost2 } = this._ui;
    return [boxCost0, boxCost1, boxCost2];
  }

  private _showItems(): void {
    for (const [i, box] of this._boxes.entries())
      box.nodes.count.text = StrTools.getCurrencyStr(QueryTools.getItemCountByID(ITEM_COST[i]));
  }
}
