import { Box, Button, Label } from '#engine';
import { OperType, SysRef, TimerServer } from '#game';
import type { pbTiantiRecords } from '#netData';
import { RoleInfoBox } from './RoleInfoBox';

const LADDER = 16;
/** The field itself leads back; who skips the battle sees how it went. */
const OWN_FIELD = 3;

/** A challenge on the ladder. */
export class LadderReportBox extends Box<pbTiantiRecords> {
  protected override onAwake(): void {
    super.onAwake();
    this.getChildByName('btnLook')!.on('click', this, () => {
      const { selected: skips } = this.getChildByName('checkSkip', Button)!;
      SysRef.videoManager.replay(LADDER, this.dataSource!.recordid, skips ? OperType.STATUS : OWN_FIELD);
    });
  }

  override set dataSource(record: pbTiantiRecords) {
    super.dataSource = record;
    if (!record) return;
    this.getChildByName('checkSkip', Button)!.selected = false;
    const { attacker, attackerwin, target, thetime } = record;
    if (attacker) this.getChildByName('boxLeft', RoleInfoBox)!.dataSource = { ...attacker, win: attackerwin };
    if (target) this.getChildByName('boxRight', RoleInfoBox)!.dataSource = { ...target, win: !attackerwin };
    this.getChildByName('labTime', Label)!.text = TimerServer.formatByMiniSec('[mo]-[dd] [hh]:[mm]', thetime * 1000);
  }
}
