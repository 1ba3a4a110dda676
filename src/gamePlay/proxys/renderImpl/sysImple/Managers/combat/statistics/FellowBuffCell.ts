import { Box } from '#engine';
import type { Cret } from '#game';
import { BuffListPanel } from './BuffListPanel';
import { headOf } from './headOf';

/** Pictures side by side, and where they begin. */
const A_LINE = 4;
const ONE_LINE = 34;
const TWO_LINES = 8;

/** A fighter with what befalls them; a tap explains it. */
export class FellowBuffCell extends Box<Cret> {
  override set dataSource(cret: Cret) {
    super.dataSource = cret;
    this.nodes.ctn.dataSource = headOf(cret.getTplInfo());
    const states = shownStates(cret);
    this.nodes.listBuff.array = states;
    this.nodes.listBuff.y = states.length > A_LINE ? TWO_LINES : ONE_LINE;
    this.nodes.labNone.visible = states.length === 0;
    this.gray = cret.curHP <= 0;
  }

  override onTap(): void {
    BuffListPanel.getMe().showBuffs(shownStates(this.dataSource));
  }
}

export const shownStates = ({ stateArr }: Cret) => stateArr.filter(({ templateInfo }) => templateInfo?.show);
