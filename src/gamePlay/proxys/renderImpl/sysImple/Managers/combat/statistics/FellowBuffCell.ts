import { Box, List } from '#engine';
import type { Cret } from '#game';
import { FellowGrid } from '#game';
import type { BuffIconCell } from './BuffIconCell';
import { BuffListPanel } from './BuffListPanel';
import { headOf } from './headOf';

/** A fighter with what befalls them; a tap explains it. */
export class FellowBuffCell extends Box<Cret> {
  override set dataSource(cret: Cret) {
    super.dataSource = cret;
    this.getChildByName('ctn', FellowGrid)!.dataSource = headOf(cret.getTplInfo());
    const states = shownStates(cret);
    this.getChildByName('listBuff', List<BuffIconCell>)!.array = states;
    this.getChildByName('labNone')!.visible = states.length === 0;
    this.gray = cret.curHP <= 0;
  }

  override onTap(): void {
    BuffListPanel.getMe().showBuffs(shownStates(this.dataSource));
  }
}

const shownStates = ({ stateArr }: Cret) => stateArr.filter(({ templateInfo }) => templateInfo?.show);
