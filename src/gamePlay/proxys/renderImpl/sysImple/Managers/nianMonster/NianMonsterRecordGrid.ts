/*
 * Shows one group of records under a single time, taken in seconds from its first record and
 * turned into milliseconds for formatting; an empty group or a time of 0 leaves the label blank.
 */
import { Box } from '#engine';
import { TimerServer } from '#src/game/orv/render/sysTools/utils/timer/TimerServer';
import type { BeastRecord } from './NianMonsterRecordBox';

const TIME = '[yy]-[mo]-[dd] [hh]:[mm]:[ss]';

/** When a beast was driven away, and by whom. */
export class NianMonsterRecordGrid extends Box<readonly BeastRecord[]> {
  override set dataSource(records: readonly BeastRecord[]) {
    super.dataSource = records;
    if (!records) return;
    const time = records[0]?.time ?? 0;
    this.nodes.labTime.text = time ? TimerServer.formatByMiniSec(TIME, time * 1000) : '';
    this.nodes.listRecord.array = [...records];
  }
}
