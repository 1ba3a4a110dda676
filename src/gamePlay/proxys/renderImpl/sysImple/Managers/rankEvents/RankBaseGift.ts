import type { RmbTpl } from '#game';
import { ActivityGiftListPanel, packsLeft, packsOf } from '#game';

/** The packs of a ranking, as a tab of their own. */
export class RankBaseGift extends ActivityGiftListPanel {
  protected override get packs(): readonly RmbTpl[] {
    return packsOf(this._subTpls).toSorted((a, b) => Number(!packsLeft(a)) - Number(!packsLeft(b)));
  }
}
