/*
 * Registers the ladder's two managers under the names by which SysRef reaches them, and the
 * decoders that reshape its battle, record and ranking messages.
 */
import type { PageHost } from '#game';
import { feature } from '#game';
import { INFO_CHLG_RCD_CUS, INFO_CHLG_SUM_CUS, INFO_TOP_PLAYER_CUS, RET_CHLG_CUS } from './customizers';
import { KingsRoadManager } from './KingsRoadManager';
import { KRField } from './KRField';

/**
 * Merges krManager into the hosts known to #game, for the type checker only.
 */
declare module '#game' {
  interface PageHosts {
    krManager: PageHost;
  }
}

/** Contests: the ladder of tiers (巅峰云梯), climbed anew each season. */
export default feature({
  managers: { krManager: KingsRoadManager, krField: KRField },
  decoders: {
    '31.74': RET_CHLG_CUS,
    '31.78': INFO_CHLG_RCD_CUS,
    '31.79': INFO_CHLG_SUM_CUS,
    '31.80': INFO_TOP_PLAYER_CUS,
  },
});
