import { Box, Label, Picture } from '#engine';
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
    this.getChildByName('head1', Picture)!.skin = FeatureTool.getIcon(row?.head ?? headId);
    FeatureTool.setCosPortBorder(this.getChildByName('border1', Picture)!, row ? 0 : headFrameId);
    this.getChildByName('lev1', Label)!.text = `${row?.level ?? lev}`;
    this.getChildByName('res1', Picture)!.skin = codeSkin(bWin ? 'img_sheng.png' : 'img_bai.png');
  }
}
