/*
 * Copies a fight briefing with marked names. They are text already, so `nameWithZone` is applied
 * directly, without the decoding that `nameOf` does. A missing player stays null, and the message
 * itself isn't changed.
 */
import type { pbFightBriefing, pbFightBriefingPlayer } from '#netData';
import type { ICmdCustomizer } from '#src/game/orv/netconnection/business/ICmdCustomizer';
import { nameWithZone } from '#src/game/orv/render/sysTools/utils/names';

/** Marks both players with their servers. */
export class pbFightBriefingCus implements ICmdCustomizer {
  customizeBody(briefing: pbFightBriefing): pbFightBriefing {
    return { ...briefing, leftPlayer: marked(briefing.leftPlayer), rightPlayer: marked(briefing.rightPlayer) };
  }
}

const marked = (player: pbFightBriefingPlayer | null): pbFightBriefingPlayer | null =>
  player && { ...player, name: nameWithZone(player.name, player.onlyid) };
