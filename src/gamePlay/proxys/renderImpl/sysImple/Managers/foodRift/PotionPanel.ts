/*
 * Base of the potion panels: it shows the potion, how many are left and how often it may still be
 * used. A subclass supplies the potion, the ids of its two rules and what use does on confirming.
 * Both counts are worked out from _usedNum and _bonusNum whenever they are read.
 */
import type { Label, Picture, RichText, Sprite, View } from '#engine';
import { GamePlayTpl, ItemTpl, ManagerBase, StrTools, UIStage } from '#game';

type PotionUI = View & {
  readonly btnCancel: Sprite;
  readonly btnClose: Sprite;
  readonly btnConfirm: Sprite;
  readonly htmlDesc: RichText;
  readonly imgPotion: Picture;
  readonly labName: Label;
};

const USES_LEFT = 2392; // 剩余使用次数：&0&
const POTIONS_LEFT = 2393; // 拥有药剂：&0&

/** A potion of the crawl: it helps so often in a round, and some are found on the way. */
export abstract class PotionPanel<V extends PotionUI> extends ManagerBase<V> {
  protected _usedNum = 0;
  protected _bonusNum = 0;

  constructor(
    scene: new () => V,
    readonly item: number,
    private readonly _rules: { readonly most: number; readonly given: number },
  ) {
    super(scene);
  }

  protected abstract use(): void;

  getRestPotNum(): number {
    // The rule holds the id of a parameter, not the amount. With 3 given, 2 found and 1 used, 4
    // remain.
    return GamePlayTpl.queryValueByID(this._rules.given) + this._bonusNum - this._usedNum;
  }

  /** In this round. */
  protected get usesLeft(): number {
    // Potions found don't raise this limit. It stops at 0: with 5 allowed and 6 used, the result
    // is 0, not -1.
    return Math.max(0, GamePlayTpl.queryValueByID(this._rules.most) - this._usedNum);
  }

  protected override initPanel(): void {
    const { _ui } = this;
    const potion = ItemTpl.queryByID(this.item);
    UIStage.getMe().setFree(this);
    _ui.btnCancel.on('click', this, this.closeMe);
    _ui.btnConfirm.on('click', this, this.use);
    _ui.labName.text = potion?.name ?? '';
    _ui.imgPotion.skin = `icon/${potion?.icon}.png`;
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this.renderCounts();
  }

  /**
   * Changing the counters doesn't redraw anything, so call this after a change while the panel is
   * open.
   */
  protected renderCounts(): void {
    const { getLocalText } = StrTools;
    const lines = [
      ItemTpl.queryByID(this.item)?.descLight ?? '',
      getLocalText(USES_LEFT, [this.usesLeft]),
      getLocalText(POTIONS_LEFT, [this.getRestPotNum()]),
    ];
    this._ui.htmlDesc.innerHTML = StrTools.formatHTML(lines.join('{br}'), '#5A5A5A', 20);
  }
}
