import { Box } from '#engine';
import { TimerServer } from '#game';
import type { ArenaReport, ArenaSide } from './customizers';
import { fightsOf } from './fightsOf';
import { JZJCTRobotTpl } from './JZJCTRobotTpl';
import { JZJCTSpectators } from './JZJCTSpectators';
import { stageName } from './peakView';

/** A match that was fought, and the way to its fights. */
export class JZJCTRcdCell extends Box<ArenaReport> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnDetail.on('click', this, () => JZJCTSpectators.getMe().showPanel(fightsOf(this.dataSource)));
  }

  override set dataSource(report: ArenaReport) {
    super.dataSource = report;
    if (!report) return;
    const { dwTime, left, right, robotId, statu } = report;
    const row = JZJCTRobotTpl.queryByID(robotId);
    const robot: Partial<ArenaSide> = row
      ? { lev: row.lev, headId: row.portID, szName: row.name, nHeadFarmeId: row.headFarmid }
      : {};
    this.nodes.labChlgT.text = TimerServer.formatByMiniSec('[yy]-[mo]-[dd] [hh]:[mm]', dwTime * 1000);
    this.nodes.boxLeft.dataSource = left;
    this.nodes.boxRight.dataSource = right && { ...right, ...robot };
    const stage = this.nodes.dfwh;
    if (stage) stage.text = stageName(statu);
  }
}
