import { Box } from '#engine';
import type { AttrPair } from '#game';
import { AttrType } from '#game';

/** An attribute that a star of a constellation brings. */
export interface TipAttr extends AttrPair {
  readonly currStar: number;
  readonly star: number;
  /** It isn't known yet which one. */
  readonly isShowWu: boolean;
  readonly index: number;
}

/** An attribute that a star of a constellation brings. */
export class ConsAttrCell extends Box<TipAttr> {
  override set dataSource(attr: TipAttr | null) {
    super.dataSource = attr;
    if (!attr) return;
    const { currStar, isShowWu, star, type, value } = attr;
    this.nodes.labStar.text = `${star}星`;
    this.nodes.labAttr.text = isShowWu
      ? '随机一条属性'
      : `${AttrType.toName(type, false)} +${AttrType.toStr(type, value)}`;
    this.alpha = currStar >= star ? 1 : 0.5;
  }
}
