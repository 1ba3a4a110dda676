import { Box, Label } from '#engine';
import { StrTools } from '#game';
import type { stClanBattleSeason } from '#netData';

const NOBODY = 645; // 虚位以待

/** The best guild of a season. */
export class CBTopClanCell extends Box<stClanBattleSeason> {
  override set dataSource(season: stClanBattleSeason) {
    super.dataSource = season;
    if (!season) return;
    const { nSeason, nVal, szClanName } = season;
    this.getChildByName('boxSeason')!.getChildByName('labSeason', Label)!.text = `${nSeason}`;
    this.getChildByName('labName', Label)!.text = StrTools.asWritten(szClanName) || StrTools.getLocalText(NOBODY);
    const likes = this.getChildByName('labLikeCnt', Label)!;
    likes.text = `${nVal}`;
    likes.visible = this.getChildByName('btnLike')!.visible = !!szClanName;
  }
}
