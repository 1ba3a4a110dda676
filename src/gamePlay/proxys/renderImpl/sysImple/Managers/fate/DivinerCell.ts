/*
 * Draws one diviner with face and name, and marks the one who reads now.
 */
import { Box } from '#engine';
import type { DivinationTpl } from './tpl/DivinationTpl';

/** A diviner; one of them reads now. */
export class DivinerCell extends Box<{ readonly row: DivinationTpl; readonly isNow: boolean }> {
  override set dataSource(shown: { readonly row: DivinationTpl; readonly isNow: boolean }) {
    super.dataSource = shown;
    if (!shown) return;
    const { isNow, row } = shown;
    const face = this.nodes.face;
    face.resID = `${row.res}.png`;
    // The others are dimmed and not hidden, so that the player sees who may come next.
    face.alpha = isNow ? 1 : 0.45;
    this.nodes.now.visible = isNow;
    this.nodes.name.text = row.name;
  }
}
