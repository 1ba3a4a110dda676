import { Box } from '#engine';
import { OperType, SysRef, TimerServer } from '#game';
import type { pbTiantiRecords } from '#netData';

const LADDER = 16;
/** The field itself leads back; who skips the battle sees how it went. */
const OWN_FIELD = 3;

/** A challenge on the ladder. */
export class LadderReportBox extends Box<pbTiantiRecords> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnLook.on('click', this, () => {
      const { selected: skips } = this.nodes.checkSkip;
      SysRef.videoManager.replay(LADDER, this.dataSource.recordid, skips ? OperType.STATUS : OWN_FIELD);
    });
  }

  override set dataSource(record: pbTiantiRecords) {
    super.dataSource = record;
    if (!record) return;
    this.nodes.checkSkip.selected = false;
    const { attacker, attackerwin, target, thetime } = record;
    if (attacker) this.nodes.boxLeft.dataSource = { ...attacker, win: attackerwin };
    if (target) this.nodes.boxRight.dataSource = { ...target, win: !attackerwin };
    this.nodes.labTime.text = TimerServer.formatByMiniSec('[mo]-[dd] [hh]:[mm]', thetime * 1000);
  }
}
