/*
 * Shows a season with its best guild and the likes it has, and sends a like through
 * ClanBattleManager.
 */
import { Box } from '#engine';
import { StrTools, SysRef, Texts } from '#game';
import type { stClanBattleSeason } from '#netData';

/** The best guild of a season. */
export class CBTopClanCell extends Box<stClanBattleSeason> {
  protected override onAwake(): void {
    super.onAwake();
    // Reads the season at the click, so a cell that is used again likes the one it shows.
    this.nodes.btnLike.on('click', this, () => SysRef.clanBattleManager.like(this.dataSource.nSeason));
  }

  override set dataSource(season: stClanBattleSeason) {
    super.dataSource = season;
    if (!season) return;
    const { nSeason, nVal, szClanName } = season;
    this.nodes.boxSeason.nodes.labSeason.text = `${nSeason}`;
    this.nodes.labName.text = StrTools.asWritten(szClanName) || StrTools.getLocalText(Texts.NOBODY_YET);
    const likes = this.nodes.labLikeCnt;
    likes.text = `${nVal}`;
    // Without a guild's name there is nobody to like, so the count and the button both disappear.
    likes.visible = this.nodes.btnLike.visible = !!szClanName;
  }
}
