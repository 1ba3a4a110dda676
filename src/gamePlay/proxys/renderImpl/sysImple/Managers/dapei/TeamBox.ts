/*
 * Fills a row with a player's portrait and texts, the picture of their battle array and their
 * heroes. The fields of the team are renamed to what showPlayer expects, and othersHero turns each
 * member into a card.
 */
import { Box } from '#engine';
import { UITools } from '#game';
import type { Int64, pbDisPlayFormationSingle } from '#netData';
import { othersHero } from './othersHero';
import { showPlayer } from './showPlayer';

interface Team {
  readonly playername: string;
  readonly zhenfatype: number;
  readonly playerscore: Int64;
  readonly nheadid: number;
  readonly nheadframeid: number;
  readonly playerlv: number;
  readonly formation: readonly pbDisPlayFormationSingle[];
}

/** Somebody's line-up, with its battle array. */
export class TeamBox extends Box<Team> {
  override set dataSource(team: Team | null) {
    super.dataSource = team;
    if (!team) return;
    const { formation, nheadframeid, nheadid, playerlv, playername, playerscore, zhenfatype } = team;
    const player = { name: playername, score: playerscore, headId: nheadid, frameId: nheadframeid, level: playerlv };
    showPlayer(this, player);
    // The number picks the child of that name: 2 shows the picture named 2.
    UITools.showViewSwitcherByName(this.nodes.boxZhenfa, zhenfatype);
    // The wrapper matters: passed directly, othersHero would get the index from map as its owner.
    this.nodes.listTeam.array = formation.map((hero) => othersHero(hero));
  }
}
