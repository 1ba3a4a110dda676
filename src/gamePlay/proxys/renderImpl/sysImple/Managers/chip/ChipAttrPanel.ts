/*
 * Shows one hero's antique attributes, already combined by the manager, and below them its suits
 * with what each adds. Everything is read from the manager's store when the panel renders, and
 * nothing is kept here.
 */
import type { Card } from '#game';
import { linesOf, onInk, SysRef, TipsBase } from '#game';
import { gudong3UI } from '#views';
import { suitWords } from './suitWords';

/** All that antiques give a hero: attributes, and what suits add. */
export class ChipAttrPanel extends TipsBase<gudong3UI, Card> {
  constructor() {
    super(gudong3UI);
  }

  protected override renderInfo(): void {
    const { _info: card, _ui } = this;
    const { chipManager } = SysRef;
    _ui.labTitle.text = `${card.Name}的古玩`;
    _ui.listAttr.array = linesOf(chipManager.getAttrByOnlyid(card.OnlyID));
    // The parent goes too, so that no empty frame is left.
    _ui.listAttr.parent!.visible = _ui.listAttr.array.length > 0;
    this.fit(_ui.listAttr);
    const counts = chipManager.store.suitsOf(card.OnlyID);
    // Counts hold only suit ids; the names are taken from the antiques in the bag.
    const names = new Map(chipManager.bag.map(({ chipTpl }) => [chipTpl.suitID, chipTpl.suitName]));
    const suits = [...counts]
      .sort(([, a], [, b]) => b - a)
      .map(([suit, count]) => `{c:#FFD16D ${names.get(suit)}}{br}${suitWords(suit, count)}`);
    _ui.labSuit.innerHTML = onInk(suits.join('{br}{br}') || '同一套古玩凑够两件，便有别的好处。', 20);
    this.fit(_ui.labSuit);
  }
}
