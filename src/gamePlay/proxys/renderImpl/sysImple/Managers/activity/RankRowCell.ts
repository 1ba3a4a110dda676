import { Box, Label, Picture } from '#engine';
import type { stRankPlayer } from '#netData';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { FeatureTool } from '../role/FeatureTool';
import { medalOf } from './RankTierCell';

/** A player in a ranking. */
export class RankRowCell extends Box<stRankPlayer> {
  override set dataSource(row: stRankPlayer) {
    super.dataSource = row;
    this.visible = !!row;
    if (!row) return;
    const { dwValue, headFrameId, headId, rank, szName } = row;
    const medal = medalOf(rank);
    this.getChildByName('imgRank', Picture)!.skin = medal;
    this.getChildByName('labRank', Label)!.text = medal ? '' : `${rank}`;
    this.getChildByName('imgHead', Picture)!.skin = FeatureTool.getIcon(headId);
    FeatureTool.setCosPortBorder(this.getChildByName('imgBorder', Picture)!, headFrameId);
    this.getChildByName('labName', Label)!.text = szName;
    this.getChildByName('labValue', Label)!.text = StrTools.getCurrencyStr(Number(dwValue));
  }
}
