import { Box } from '#engine';
import { UITools } from '../../UITools';
import { CardLibraTpl } from '../cardLibrary/CardLibraTpl';

interface Shown {
  readonly name: string;
  /** 0 shows an item. */
  readonly quality: number;
  /** The picture, without its ending. */
  readonly icon: string;
  /** '1' and '2' are the popular heroes. */
  readonly reDu: string;
  readonly num?: number;
}

/** A hero's picture with its name and rank, or an item with its count. */
export class CardTransCell extends Box<Shown> {
  override set dataSource(data: Shown | null) {
    super.dataSource = data;
    if (data) this.init(data);
  }

  init({ icon, name, num = 0, quality, reDu }: Shown): void {
    for (const node of [this.nodes.quality, this.nodes.quality1]) UITools.showViewSwitcherByName(node, `${quality}`);
    UITools.showViewSwitcherByName(this.nodes.imgReDu, reDu);
    const { imgCard, imgItem } = this.nodes;
    imgCard.visible = quality > 0;
    imgItem.visible = !imgCard.visible;
    (quality ? imgCard : imgItem).resID = `${icon}.png`;
    this.nodes.labName.text = quality ? name : `${name}*${num}`;
  }
}

/** A hero as the cell shows it. */
export function heroPicture(tpl: { readonly name: string; readonly quality: number; readonly sign: number }): Shown {
  const { name, quality, sign } = tpl;
  const { bust = '', reDuType } = CardLibraTpl.getCardLibInfoBySign(sign) ?? {};
  return { name, quality, icon: bust, reDu: reDuType || '0' };
}
