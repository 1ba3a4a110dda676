import { Box, Label } from '#engine';
import type { CretState } from '#game';
import { EditorImg } from '#game';

/** A status as its picture, with how often it lies on the fighter. */
export class BuffIconCell extends Box<CretState> {
  override set dataSource(state: CretState) {
    super.dataSource = state;
    const { statusplies = 0, templateInfo } = state;
    this.getChildByName('imgIcon', EditorImg)!.resID = templateInfo ? `${templateInfo.icon}.png` : '';
    this.getChildByName('labCount', Label)!.text = statusplies > 1 ? `${statusplies}` : '';
  }
}
