/*
 * Writes a player's place, name and score into a row of the ranking. Ranks count from 0, so rank 0
 * reads as place 1; without a player the texts stay untouched.
 */
import { Box } from '#engine';
import type { stRankPlayer } from '#netData';
import { setTexts } from '#src/game/orv/render/sysTools/utils/ui/setByName';

interface RankedPlayer extends stRankPlayer {
  /** From 0. */
  readonly rank: number;
  readonly onlyid: stRankPlayer['guid'];
}

/** One of the best players of a stage. */
export class MirrorRankBox extends Box<RankedPlayer> {
  override set dataSource(player: RankedPlayer) {
    super.dataSource = player;
    if (!player) return;
    const words = { labPlace: player.rank + 1, labName: player.szName, labScore: player.dwValue };
    setTexts(this.nodes, words);
  }
}
