import type { ActivitySubTpl } from '#game';
import { CardTableGift, RmbTpl, StrTools } from '#game';

const TITLE = 463;

/** The packs that a row of the event names. */
export const packsOf = ([first]: readonly ActivitySubTpl[]): readonly RmbTpl[] =>
  (first?.bgRes ?? '').split('|').flatMap((id) => RmbTpl.queryByID(Number(id)) ?? []);

/** Packs that go with the conversions. */
export class CardCovertGift extends CardTableGift {
  showGifts(rows: readonly ActivitySubTpl[]): void {
    this.showPanel(packsOf(rows), false, StrTools.getLocalText(TITLE));
  }
}
