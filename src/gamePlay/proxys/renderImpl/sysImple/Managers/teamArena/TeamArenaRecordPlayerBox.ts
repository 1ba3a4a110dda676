/*
 * Shows one participant of a match with portrait, level and result. A negative id is looked up
 * among the robots, whose row then replaces the head and level of the message and sets the frame
 * to 0.
 */
import { Box } from '#engine';
import { codeSkin, FeatureTool } from '#game';
import type { pbTeamRaceRecordPlayer } from '#netData';
import { TeamArenaRobotTpl } from './TeamArenaRobotTpl';

/** Somebody who took part in a match. */
export class TeamArenaRecordPlayerBox extends Box<pbTeamRaceRecordPlayer> {
  override set dataSource(player: pbTeamRaceRecordPlayer) {
    super.dataSource = player;
    if (!player) return;
    const { bWin, headFrameId, headId, lev, onlyId } = player;
    const row = Number(onlyId) < 0 ? TeamArenaRobotTpl.queryByID(`${onlyId}`) : null;
    FeatureTool.setPortrait(this.nodes.head1, this.nodes.border1, row?.head ?? headId, row ? 0 : headFrameId);
    this.nodes.lev1.text = `${row?.level ?? lev}`;
    this.nodes.res1.skin = codeSkin(bWin ? 'img_sheng.png' : 'img_bai.png');
  }
}
