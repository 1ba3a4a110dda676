import { Box, Label } from '#engine';
import { EditorImg } from '#game';
import type { DivinationTpl } from './tpl/DivinationTpl';

/** A diviner; one of them reads now. */
export class DivinerCell extends Box<{ readonly row: DivinationTpl; readonly isNow: boolean }> {
  override set dataSource(shown: { readonly row: DivinationTpl; readonly isNow: boolean }) {
    super.dataSource = shown;
    if (!shown) return;
    const { isNow, row } = shown;
    const face = this.getChildByName('face', EditorImg)!;
    face.resID = `${row.res}.png`;
    face.alpha = isNow ? 1 : 0.45;
    this.getChildByName('now')!.visible = isNow;
    this.getChildByName('name', Label)!.text = row.name;
  }
}
