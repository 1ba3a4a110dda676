import { Box } from '#engine';
import { TimerServer } from '#game';
import type { Report } from '../messages';
import { outcomeOf } from './outcomeOf';
import { ThreeRealmsRecord } from './ThreeRealmsRecord';

/** A fight of the race; its button tells more. */
export class ThreeRealmsRecordCell extends Box<Report> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnDetail.on('click', this, () => ThreeRealmsRecord.getMe().req(this.dataSource.recordID, true));
  }

  override set dataSource(report: Report) {
    super.dataSource = report;
    if (!report) return;
    const { both, startTime, winside } = report;
    const time = TimerServer.formatByMiniSec('[yy]-[mo]-[dd] [hh]:[mm]', startTime * 1000);
    this.nodes.labChlgT.text = time;
    for (const [i, name] of (['boxLeft', 'boxRight'] as const).entries())
      if (both[i])
        this.nodes[name].dataSource = {
          ...both[i],
          winside: outcomeOf(winside, i === 0),
        };
  }
}
