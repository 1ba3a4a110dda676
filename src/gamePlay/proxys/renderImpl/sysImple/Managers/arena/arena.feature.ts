/*
 * Registers the arena with the game: its managers, its page in the common window, its red dots and
 * the classes that rework its answers. Decoders are keyed by command, so an answer passes through
 * the class listed under its number. The two answers that carry a whole fight share FightRetCus.
 */
import type { PageHost } from '#game';
import { FightRetCus, feature } from '#game';
import type { pbQueryFightDataRet, pbRaceFightResult2Game } from '#netData';
import { ArenaField } from './ArenaField';
import { ArenaManager } from './ArenaManager';
import { PvpParent } from './PvpParent';
import { RET_ARENA_INFO_CUS } from './RET_ARENA_INFO_CUS';
import { RET_ARENE_RANK_CUS } from './RET_ARENE_RANK_CUS';
import { RET_LOG_CUS } from './RET_LOG_CUS';

/**
 * Merged into the game's own interface, so that pages below may name pvpParent as a host.
 */
declare module '#game' {
  interface PageHosts {
    pvpParent: PageHost;
  }
}

/** Contests: the arena (论剑台), where players of one server fight for their rank; it also holds the arenas' common window. */
export default feature({
  managers: { arenaManager: ArenaManager, pvpParent: PvpParent, arenaField: ArenaField },
  pages: { pvpParent: [{ manager: ArenaManager, tab: 0, label: '论剑台', dot: 'ARENA_TAB' }] },
  redDots: ['ARENA', 'ARENA_RECORD', 'ARENA_TAB', 'ARENA_WORSHIP', 'CS_ENTER'],
  decoders: {
    '16.7': RET_ARENA_INFO_CUS,
    '16.9': FightRetCus<pbRaceFightResult2Game>,
    '16.10': RET_ARENE_RANK_CUS,
    '16.18': RET_LOG_CUS,
    '16.23': FightRetCus<pbQueryFightDataRet>,
  },
});
