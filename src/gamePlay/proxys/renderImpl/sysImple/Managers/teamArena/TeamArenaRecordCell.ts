/*
 * Shows one match with its time, its result and both teams, which come as one flat list of players
 * with the left team first.
 */
import { Box } from '#engine';
import { codeSkin, SysRef, TimerServer } from '#game';
import type { pbTeamRaceRecord } from '#netData';
import { TeamQuery } from './teamRules';

/** A match of the player's team: a tap tells of its fights. */
export class TeamArenaRecordCell extends Box<pbTeamRaceRecord> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.detail.on('click', this, () => {
      SysRef.sendRpcNotice('31.140', { eType: TeamQuery.DETAIL, parm1: this.dataSource.recordId });
    });
  }

  override set dataSource(record: pbTeamRaceRecord) {
    super.dataSource = record;
    if (!record) return;
    const { doTime, players } = record;
    this.nodes.time.text = TimerServer.formatByMiniSec('[mo]-[dd] [hh]:[mm]', doTime * 1000);
    // The first player stands on the left, so the picture tells how the left team did; an empty
    // list shows a defeat.
    this.nodes.result.skin = codeSkin(players[0]?.bWin ? 'img_sheng.png' : 'img_bai.png');
    this.nodes.listLeft.array = players.slice(0, players.length / 2);
    this.nodes.listRight.array = players.slice(players.length / 2);
  }
}
