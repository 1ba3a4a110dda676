import { Box, Label } from '#engine';
import { EditorImg } from '#game';
import type { RoleLook } from './ZhuJueSkin';

const WORN = '#147558';
const LACKING = '#5A5A5A';

/** A look of the main character in the list. */
export class ZhuJueSkinBox extends Box<RoleLook> {
  override set dataSource(look: RoleLook | null) {
    super.dataSource = look;
    if (!look) return;
    const { act, tip, tpl, used } = look;
    const picture = this.getChildByName('icon', EditorImg)!;
    picture.resID = `${tpl.card}.png`;
    picture.gray = !act;
    this.getChildByName('lock')!.visible = !act;
    this.getChildByName('tip')!.visible = tip;
    this.getChildByName('labName', Label)!.text = tpl.name;
    const state = this.getChildByName('labState', Label)!;
    state.text = used ? '穿着中' : act ? '已拥有' : tip ? '可激活' : '未获得';
    state.color = used || tip ? WORN : LACKING;
  }
}
