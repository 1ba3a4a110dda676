/*
 * Shows a beauty's face, name and favour level; a negative level marks a stranger, whose face is
 * dimmed and whose level is left blank.
 */
import { Box } from '#engine';
import type { BeautyTpl } from '../tpl/BeautyTpl';

interface BeautyFace {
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
    const icon = this.nodes.icon;
    icon.resID = tpl.qHead;
    icon.alpha = isStranger ? 0.6 : 1;
    this.nodes.labName.text = tpl.name;
    this.nodes.labLev.text = isStranger ? '' : `${lev}`;
    // A tip wins over the lock, so the two are not shown together. A view may lack either node.
    for (const [name, shows] of [
      ['lock', isStranger && !tip],
      ['tip', tip],
    ] as const) {
      const node = this.nodes[name];
      if (node) node.visible = shows;
    }
  }
}
