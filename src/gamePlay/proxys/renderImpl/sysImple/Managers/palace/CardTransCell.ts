import { Box } from '#engine';
import { UITools } from '../../UITools';
import { CardLibraTpl } from '../cardLibrary/CardLibraTpl';

interface Shown {
  readonly name: string;
  readonly quality: number;
  /** The picture, without its ending. */
  readonly icon: string;
  /** '1' and '2' are the popular heroes. */
  readonly reDu: string;
  /** Of an item; a hero has none. */
  readonly num?: number;
}

/** A hero's picture with its name and rank, or an item with its count. */
export class CardTransCell extends Box<Shown> {
  override set dataSource(data: Shown | null) {
    super.dataSource = data;
    if (data) this.init(data);
  }

  init({ icon, name, num, quality, reDu }: Shown): void {
    for (const node of [this.nodes.quality, this.nodes.quality1]) UITools.showViewSwitcherByName(node, `${quality}`);
    UITools.showViewSwitcherByName(this.nodes.imgReDu, reDu);
    const { imgCard, imgItem } = this.nodes;
    // The plainest heroes are of quality 0, as items are.
    const isHero = quality > 0 || num === undefined;
    imgCard.visible = isHero;
    imgItem.visible = !isHero;
    (isHero ? imgCard : imgItem).resID = `${icon}.png`;
    this.nodes.labName.text = isHero ? name : `${name}*${num}`;
  }
}

/** A hero as the cell shows it. */
export function heroPicture(tpl: { readonly name: string; readonly quality: number; readonly sign: number }): Shown {
  const { name, quality, sign } = tpl;
  const { bust = '', reDuType } = CardLibraTpl.getCardLibInfoBySign(sign) ?? {};
  return { name, quality, icon: bust, reDu: reDuType || '0' };
}
