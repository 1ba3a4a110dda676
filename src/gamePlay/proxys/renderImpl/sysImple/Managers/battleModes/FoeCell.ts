/*
 * Shows the monster of one seat and opens its panel on a tap. The tap reads `dataSource` at that
 * moment, so a cell that was filled anew opens its present monster, and an empty seat does
 * nothing.
 */
import { Box } from '#engine';
import { CardTool } from '../card/cardBase/CardTool';
import { MonsCardPanel } from '../cardPanel/MonsCardPanel';
import type { FoeSeat } from './foes';

/** The face of a monster that waits. A tap shows the rest. */
export class FoeCell extends Box<FoeSeat> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => {
      const tpl = this.dataSource?.tpl;
      if (tpl) MonsCardPanel.getMe().openID(tpl.id);
    });
  }

  override set dataSource(seat: FoeSeat) {
    super.dataSource = seat;
    if (!seat) return;
    const icon = this.nodes.ctn;
    icon.canOperate = false;
    icon.visible = seat.tpl !== null;
    // The icon draws item records, so the monster's card is wrapped in one.
    icon.dataSource = seat.tpl && { dwBaseId: 0, dwCount: 1, card: CardTool.getNewCard(seat.tpl.id, true) };
  }
}
