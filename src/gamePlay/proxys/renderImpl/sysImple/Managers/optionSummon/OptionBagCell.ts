import { Picture } from '#engine';
import type { AnyCard } from '#game';
import { CardGrid, CardJob, CardLibraTpl, codeSkin, EditorImg, UITools } from '#game';

/** A hero who can be wished for, with their picture. */
export class OptionBagCell extends CardGrid {
  protected override showCard(card: AnyCard | null): void {
    super.showCard(card);
    if (!card) return;
    this.getChildByName('imgJob', Picture)!.skin = codeSkin(CardJob.getIcon(Number(card.Tpl.job)));
    UITools.showViewSwitcherByName(this.getChildByName('boxCamp')!, card.CampUIName);
    const picture = this.getChildByName('imgCard', EditorImg)!;
    const bust = CardLibraTpl.getCardLibInfoBySign(Number(card.Sign))?.bust;
    picture.visible = !!bust;
    if (bust) picture.resID = `${bust}.png`;
  }
}
