/*
 * Draws one storey of the tower list and passes its clicks on. Setting the row compares its floor
 * with the highest one won and picks picture, colour and buttons from the difference. The panel
 * refreshes its list when the floor or the drawer changes, as neither alters the row.
 */
import { Box } from '#engine';
import { StrTools, SysRef, Texts } from '#game';
import { OverLordPagodaCha } from './OverLordPagodaCha';
import type { OverLordPagodaTpl } from './OverLordPagodaTpl';

const storeys = {
  ahead: 'ui/modes/overlordAhead.webp',
  now: 'ui/modes/overlordNow.webp',
  past: 'ui/modes/overlordPast.webp',
} as const;
const PRESENT = '#FFD16D';
const OTHER = '#EDEEF0';
/** Where the way to its guards stands: alone, or beside the challenge. */
const ALONE = 110;
const BESIDE = 58;

/** A storey of the overlord tower. */
export class OverLordPagodaBox extends Box<OverLordPagodaTpl> {
  protected override onAwake(): void {
    super.onAwake();
    const { btnInfo, imgState } = this.nodes;
    // The row is read at the click, so a cell that was reused opens the floor it shows now.
    for (const door of [btnInfo, imgState])
      door.on('click', this, () => OverLordPagodaCha.getMe().showPanel(this.dataSource!.floor));
    this.nodes.btnCha.on('click', this, () => SysRef.overlordPagoda.challenge());
  }

  override set dataSource(row: OverLordPagodaTpl | null) {
    super.dataSource = row;
    if (!row) return;
    // With 10 floors won, floor 11 gives 1 and is the present one, 12 gives 2 and lies ahead, 10
    // gives 0 and is past.
    const ahead = row.floor - SysRef.overlordPagoda.floor;
    this.nodes.imgState.skin = storeys[ahead > 1 ? 'ahead' : ahead === 1 ? 'now' : 'past'];
    this.nodes.labFloor.text = StrTools.getLocalText(Texts.FLOOR, [row.floor]);
    this.nodes.labFloor.color = ahead === 1 ? PRESENT : OTHER;
    this.nodes.btnInfo.visible = ahead === 1;
    // A drawer hides the large button at the foot.
    this.nodes.btnCha.visible = ahead === 1 && SysRef.overlordPagoda.hasDrawer;
    this.nodes.btnInfo.x = this.nodes.btnCha.visible ? BESIDE : ALONE;
  }

  /**
   * Overriding the setter alone would hide the inherited getter.
   */
  override get dataSource(): OverLordPagodaTpl | null {
    return super.dataSource;
  }
}
