import { GamePlayTpl, ItemTpl, QueryTools, StrTools, SysRef, Texts, tellShort } from '#game';
import { yuanzheng2UI } from '#views';
import { HealPanel } from './HealPanel';
import { HeroExpdCmd } from './HeroExpdCmd';
import { REVIVAL_ITEM } from './marchRules';

const WORDS = 1102; // 使用后，全部倒下的英雄都会复活，并恢复全部气血。

/** A potion that brings everybody back. */
export class HExpdRelivePanel extends HealPanel<yuanzheng2UI> {
  constructor() {
    super(yuanzheng2UI);
  }

  private get _item(): number {
    return GamePlayTpl.queryValueByID(REVIVAL_ITEM);
  }
  private get _count(): number {
    return QueryTools.getQuantityOfItems(this._item).have;
  }

  protected override initManager(): void {
    this.followOpen({ itemCmdUpdateBagItem: this._showCount });
  }

  protected override initPanel(): void {
    super.initPanel();
    const { btnGetItem, htmlDesc, imgItem } = this._ui;
    imgItem.skin = `icon/${ItemTpl.queryByID(this._item)?.icon}.png`;
    htmlDesc.innerHTML = StrTools.formatHTMLById(WORDS);
    for (const node of [btnGetItem, imgItem]) node.on('click', this, () => SysRef.itemTips.openId(this._item));
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._showCount();
  }

  private _showCount(): void {
    this._ui.labItemNum.text = `${this._count}`;
  }

  protected use(): void {
    if (this._count > 0) this.sendRpcNotice(HeroExpdCmd.REQ_USE_RELIVE_ITEM);
    else tellShort(this._item, Texts.NOT_ENOUGH_ITEMS);
  }
}
