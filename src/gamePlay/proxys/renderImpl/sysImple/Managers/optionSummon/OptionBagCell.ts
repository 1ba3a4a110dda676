/*
 * Adds job icon, camp and portrait to a card cell, and leaves an empty cell as the base draws it.
 */
import type { AnyCard } from '#game';
import { CardGrid, CardJob, CardLibraTpl, codeSkin, UITools } from '#game';

/** A hero who can be wished for, with their picture. */
export class OptionBagCell extends CardGrid {
  protected override showCard(card: AnyCard | null): void {
    super.showCard(card);
    if (!card) return;
    this.nodes.imgJob.skin = codeSkin(CardJob.getIcon(Number(card.Tpl.job)));
    UITools.showViewSwitcherByName(this.nodes.boxCamp, card.CampUIName);
    const picture = this.nodes.imgCard;
    const bust = CardLibraTpl.getCardLibInfoBySign(Number(card.Sign))?.bust;
    // Hidden without a bust, so that a cell given another hero does not keep the former picture.
    picture.visible = !!bust;
    if (bust) picture.resID = `${bust}.png`;
  }
}
