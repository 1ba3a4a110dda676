/*
 * Lets the player pick a hero for one place of the altar, shows what that hero would give, and
 * asks the manager to place or remove somebody. renderInfo fills the tip from the slot it was
 * opened with, while a new selection redraws only the gift and the button. Nothing is changed
 * here: the tip closes when 2.129 comes.
 */
import type { Card } from '#game';
import { AttrType, CardTpl, SysRef, TipsBase } from '#game';
import { fengshen1UI } from '#views';
import type { ConferSlot } from './runtime/ConferGrid';

/** Chooses who stands in a place of the altar. */
export class ConferBagTip extends TipsBase<fengshen1UI, ConferSlot> {
  constructor() {
    super(fengshen1UI);
  }

  protected override initManager(): void {
    this.followOpen({ '2.129': this.closeMe });
  }

  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    _ui.listCard.on('select', this, this._showGift);
    _ui.btnSure.on('click', this, () => {
      const { camp, index } = this._info;
      if (this._chosen) SysRef.conferGodManager.reqOn(index, camp, this._chosen.OnlyID);
    });
    _ui.btnOff.on('click', this, () => {
      const { camp, card, index } = this._info;
      // The card goes along so that the manager can ask first if the core would close.
      if (card) SysRef.conferGodManager.reqOff(index, camp, card.OnlyID, card);
    });
  }

  protected override renderInfo(): void {
    const { _ui } = this;
    const { card = null, tpl } = this._info;
    // Whoever stands here already is left out, as it can't replace itself.
    const heroes = SysRef.conferGodManager.candidatesFor(tpl!).filter((each) => each !== card);
    _ui.labName.text = tpl!.isCoreSlot ? '阵眼' : `第${tpl!.id}座`;
    _ui.labNeeds.text = `${tpl!.minStar}星以上${tpl!.isCoreSlot ? '，只有这几位站得住阵眼' : '的同阵营英雄'}`;
    _ui.listCard.array = heroes.toSorted((a, b) => b.Star - a.Star || b.Cp - a.Cp);
    // With nobody to choose, -1 leaves _chosen null, which hides the button to confirm.
    _ui.listCard.selectedIndex = heroes.length ? 0 : -1;
    _ui.coreSlotGroup.visible = tpl!.coreHeros.length > 0;
    _ui.coreSlotList.array = tpl!.coreHeros.map((sign) => {
      const hero = CardTpl.queryFirstBySign(sign);
      return { icon: `${hero?.icon}.png`, labText: hero?.name ?? '' };
    });
    _ui.btnOff.visible = !!card;
    this._showGift();
  }

  private get _chosen(): Card | null {
    const { array, selectedIndex } = this._ui.listCard;
    return (array[selectedIndex] as Card | undefined) ?? null;
  }

  private _showGift(): void {
    const { _chosen: chosen, _ui } = this;
    const { card = null, tpl } = this._info;
    // Without a choice the gift of the hero who stands here is shown, if there is one.
    const hero = chosen ?? card;
    const attrs = hero
      ? [
          ...AttrType.splitAsPair(hero.Tpl.conferAttr),
          ...(tpl!.isCoreSlot ? AttrType.splitAsPair(hero.Tpl.coreSlot) : []),
        ]
      : [];
    _ui.listUplevAttr.array = AttrType.combineAttrs([], attrs);
    _ui.btnSure.visible = !!chosen;
    _ui.btnSure.label = card ? '换上' : '登台';
  }
}
