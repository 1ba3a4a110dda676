/*
 * Passes each achiever's playername through nameOf together with the player's id, while the index
 * and the player's other fields stay as they came. New objects are built, so the received body is
 * left unchanged.
 */
import type { ICmdCustomizer } from '#game';
import type { pbChartAchPlayerInfo, pbChartAchSimpleInfo } from '#netData';
import { nameOf } from '#src/gamePlay/proxys/logicImpl/cmd/nameOf';

type Achiever = Omit<pbChartAchPlayerInfo, 'playername'> & { readonly playername: string };
interface FirstAchievers {
  readonly infos: readonly { readonly chartachindex: number; readonly playerinfo: Achiever | null }[];
}

/** Names to read, with the marks of their servers. */
export class RET_CHARTACH_SIMPLE_CUS implements ICmdCustomizer {
  customizeBody({ infos }: pbChartAchSimpleInfo): FirstAchievers {
    // An entry without a player keeps its null and its index.
    return {
      infos: infos.map(({ chartachindex, playerinfo: player }) => ({
        chartachindex,
        playerinfo: player && { ...player, playername: nameOf(player.playername, player.playeronlyid) },
      })),
    };
  }
}
