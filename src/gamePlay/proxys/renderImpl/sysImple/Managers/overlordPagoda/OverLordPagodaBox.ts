import { Box } from '#engine';
import { StrTools, SysRef, Texts } from '#game';
import { OverLordPagodaCha } from './OverLordPagodaCha';
import type { OverLordPagodaTpl } from './OverLordPagodaTpl';

const storeys = {
  ahead: 'ui/modes/overlordAhead.webp',
  now: 'ui/modes/overlordNow.webp',
  past: 'ui/modes/overlordPast.webp',
} as const;
const BESIDE_CHALLENGE = { x: 78, width: 82 };
const ALONE = { x: 98, width: 124 };

/** A storey of the overlord tower. */
export class OverLordPagodaBox extends Box<OverLordPagodaTpl> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnInfo.on('click', this, () => OverLordPagodaCha.getMe().showPanel(this.dataSource!.floor));
    this.nodes.btnCha.on('click', this, () => SysRef.overlordPagoda.challenge());
  }

  override set dataSource(row: OverLordPagodaTpl | null) {
    super.dataSource = row;
    if (!row) return;
    const ahead = row.floor - SysRef.overlordPagoda.floor;
    this.nodes.imgState.skin = storeys[ahead > 1 ? 'ahead' : ahead === 1 ? 'now' : 'past'];
    this.nodes.labFloor.text = StrTools.getLocalText(Texts.FLOOR, [row.floor]);
    this.nodes.imgDone.visible = ahead <= 0;
    this.nodes.imgLock.visible = ahead > 1;
    this.nodes.btnCha.visible = ahead === 1;
    Object.assign(this.nodes.btnInfo, ahead === 1 ? BESIDE_CHALLENGE : ALONE);
  }

  override get dataSource(): OverLordPagodaTpl | null {
    return super.dataSource;
  }
}
