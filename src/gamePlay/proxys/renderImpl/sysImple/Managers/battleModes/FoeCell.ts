import { Box } from '#engine';
import { CardTool } from '../card/cardBase/CardTool';
import type { FoeSeat } from './foes';

/** The face of a monster that waits. */
export class FoeCell extends Box<FoeSeat> {
  override set dataSource(seat: FoeSeat) {
    super.dataSource = seat;
    if (!seat) return;
    const icon = this.nodes.ctn;
    icon.canOperate = false;
    icon.visible = seat.tpl !== null;
    icon.dataSource = seat.tpl && { dwBaseId: 0, dwCount: 1, card: CardTool.getNewCard(seat.tpl.id, true) };
  }
}
