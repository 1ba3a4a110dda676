/*
 * Fills one star pack's cell from its record: price, number of stars and how far the claim has
 * come.
 */
import { Box } from '#engine';

/** Stars for what was paid today. */
export interface StarPack {
  readonly subID: number;
  /** Yuan. */
  readonly need: number;
  readonly price: string;
  readonly stars: number;
  readonly canGet: boolean;
  readonly hasGet: boolean;
}

export class StarPackCell extends Box<StarPack> {
  override set dataSource(pack: StarPack) {
    super.dataSource = pack;
    if (!pack) return;
    const { canGet, hasGet, price, stars } = pack;
    this.nodes.content.nodes.sale.text = price;
    this.nodes.content.nodes.num.text = `x${stars}`;
    // The burst shows between paid and claimed; once `hasGet` is true it goes out, whatever
    // `canGet` says.
    this.nodes.guang.visible = canGet && !hasGet;
    this.nodes.got.visible = hasGet;
    this.nodes.content.gray = hasGet;
  }
}
