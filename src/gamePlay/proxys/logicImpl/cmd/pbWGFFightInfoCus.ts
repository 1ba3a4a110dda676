/*
 * Makes player names readable in a message that carries `fightinfos`; its other fields pass
 * through with their types. Fights and players are copied, so the message keeps its bytes and can
 * be customized again.
 */
import type { pbWGFFightInfo, pbWGFFightPlayerInfo } from '#netData';
import type { ICmdCustomizer } from '#src/game/orv/netconnection/business/ICmdCustomizer';
import { nameOf } from './nameOf';

type Player = Omit<pbWGFFightPlayerInfo, 'playername'> & { readonly playername: string };
export type WGFFight = Omit<pbWGFFightInfo, 'playerinfos'> & { readonly playerinfos: readonly Player[] };

/** Marks the players of all battles of a schedule with their servers. */
export class pbWGFFightInfoCus implements ICmdCustomizer {
  customizeBody<T extends { readonly fightinfos: readonly pbWGFFightInfo[] }>(
    list: T,
  ): Omit<T, 'fightinfos'> & { readonly fightinfos: readonly WGFFight[] } {
    const fightinfos = list.fightinfos.map((fight) => ({ ...fight, playerinfos: fight.playerinfos.map(marked) }));
    return { ...list, fightinfos };
  }
}

/**
 * May stand below the class that uses it, as it is read only when `customizeBody` runs.
 */
const marked = (player: pbWGFFightPlayerInfo): Player => ({
  ...player,
  playername: nameOf(player.playername, player.playeronlyid),
});
