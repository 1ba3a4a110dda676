import { Box, Label } from '#engine';
import { EditorImg } from '#game';
import type { BeautyTpl } from '../tpl/BeautyTpl';

export interface BeautyFace {
  readonly tpl: BeautyTpl;
  /** Of her favour; -1 as long as she is a stranger. */
  readonly lev: number;
  readonly tip?: boolean;
}

/** A beauty to choose. */
export class BeautyFaceCell extends Box<BeautyFace> {
  override set dataSource(face: BeautyFace | null) {
    super.dataSource = face;
    if (!face) return;
    const { lev, tip = false, tpl } = face;
    const isStranger = lev < 0;
    const icon = this.getChildByName('icon', EditorImg)!;
    icon.resID = tpl.qHead;
    icon.alpha = isStranger ? 0.6 : 1;
    this.getChildByName('labName', Label)!.text = tpl.name;
    this.getChildByName('labLev', Label)!.text = isStranger ? '' : `${lev}`;
    for (const [name, shows] of [
      ['lock', isStranger && !tip],
      ['tip', tip],
    ] as const) {
      const node = this.getChildByName(name);
      if (node) node.visible = shows;
    }
  }
}
