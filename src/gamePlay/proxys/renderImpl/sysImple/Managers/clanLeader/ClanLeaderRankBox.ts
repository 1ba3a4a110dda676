/*
 * Draws one place of a ranking, in a list or as the player's own box below it. Setting the data
 * fills the named nodes, and a click on another player asks for their information. Guilds and
 * players share the class: the nodes a scene gives it decide whether a portrait is drawn, the type
 * of the row whether a click counts.
 */
import { Box } from '#engine';
import type { ItemEntry } from '#game';
import { FeatureTool, MyLogicData, StrTools, SysRef, setTexts, showPlace } from '#game';
import { Ranking } from './leaderRules';

/** A place in one of the chieftain's rankings: a guild's or a player's. */
export interface LeaderRank {
  /** 0 for those who are not placed. */
  readonly index: number;
  readonly clanName: string;
  readonly clanid: number;
  readonly dps: number;
  readonly rwd?: readonly ItemEntry[];
  readonly playerNum: number;
  readonly headId: number;
  readonly headframeId: number;
  readonly name: string;
  readonly type: number;
  readonly guid: string;
}

/** A reward is that wide. */
const WIDE = 106;

export class ClanLeaderRankBox extends Box<LeaderRank> {
  override set dataSource(row: LeaderRank) {
    super.dataSource = row;
    if (!row) return;
    const { clanid, clanName, dps, guid, headframeId, headId, index, name, playerNum, rwd = [] } = row;
    showPlace(this, index);
    const place = this.nodes.labRank;
    // Index 0 is no place, and gets the smaller letters.
    place.fontSize = index ? 30 : 20;
    const list = this.nodes.listRwd;
    // Three rewards with a spacing of 8 take 3 * 106 + 2 * 8 = 334. Without the max, none would
    // give a negative width.
    list.width = rwd.length * WIDE + Math.max(0, rwd.length - 1) * list.spaceX;
    list.array = rwd.map((item) => ({ item }));
    const withZone = (text: string): string => StrTools.nameWithZone(StrTools.asWritten(text), 0, clanid);
    setTexts(this.nodes, {
      clanName: withZone(clanName),
      dmg: `伤害 ${StrTools.getCurrencyStr(dps)}`,
      num: `${playerNum}人`,
      playerName: withZone(name),
    });
    // Guilds have no face.
    const { border, icon } = this.nodes;
    if (!border || !icon) return;
    FeatureTool.setPortrait(icon, border, headId, headframeId, guid === `${MyLogicData.roleOnlyId}`);
  }

  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => {
      // Read on the click and not before, as the box may have been given another row since.
      const { guid, type } = this.dataSource;
      if (type !== Ranking.GUILDS && guid !== `${MyLogicData.roleOnlyId}`) SysRef.othersManager.reqTargetInfo(guid);
    });
  }
}
