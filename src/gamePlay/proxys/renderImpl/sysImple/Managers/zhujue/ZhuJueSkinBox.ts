/*
 * Draws one look in the list, setting picture, marks and state anew with each look assigned; null
 * leaves the nodes as they were.
 */
import { Box } from '#engine';
import type { RoleLook } from './ZhuJueSkin';

const WORN = '#147558';
const LACKING = '#5A5A5A';

/** A look of the main character in the list. */
export class ZhuJueSkinBox extends Box<RoleLook> {
  override set dataSource(look: RoleLook | null) {
    super.dataSource = look;
    if (!look) return;
    const { act, tip, tpl, used } = look;
    const picture = this.nodes.icon;
    picture.resID = `${tpl.card}.png`;
    picture.gray = !act;
    this.nodes.lock.visible = !act;
    this.nodes.tip.visible = tip;
    this.nodes.labName.text = tpl.name;
    const state = this.nodes.labState;
    state.text = stateOf(look);
    state.color = used || tip ? WORN : LACKING;
  }
}

function stateOf({ act, tip, used }: RoleLook): string {
  // Has to be tested before act, or a worn look that is also owned would read as merely owned.
  if (used) return '穿着中';
  if (act) return '已拥有';
  return tip ? '可激活' : '未获得';
}
