/*
 * Registers the client side of the overlord tower with the game. Each manager is listed under the
 * key by which the rest of the client reaches it, as in SysRef.overlordPagoda, so renaming a key
 * breaks those callers. The decoder ties the ranking's reply to its own message class, and the
 * page puts the tower on the first tab of its host.
 */
import type { PageHost } from '#game';
import { feature } from '#game';
import { ChampionDefault } from './ChampionDefault';
import { ChampionSkill } from './ChampionSkill';
import { OverLordAssist } from './OverLordAssist';
import { OverLordDefault } from './OverLordDefault';
import { OverLordField } from './OverLordField';
import { OverLordHeroPool } from './OverLordHeroPool';
import { OverLordHeroShop } from './OverLordHeroShop';
import { OverLordPagoda } from './OverLordPagoda';
import { OverLordPagodaBag } from './OverLordPagodaBag';
import { OverLordPagodaCmd } from './OverLordPagodaCmd';
import { OverLordPagodaFmt } from './OverLordPagodaFmt';
import { OverLordPagodaMan } from './OverLordPagodaMan';
import { OverLordRank } from './OverLordRank';
import { OverLordSelectSkill } from './OverLordSelectSkill';
import { OverLordSkill } from './OverLordSkill';
import { OverLordWishHero } from './OverLordWishHero';
import { pbOverlordPagodaReturnRankCus } from './pbOverlordPagodaReturnRankCus';

/**
 * Merges the host's key into the game's own interface, so that the compiler knows
 * overlordPagodaMan as a page host. The same key stands under managers and pages below, and the
 * three have to change together.
 */
declare module '#game' {
  interface PageHosts {
    overlordPagodaMan: PageHost;
  }
}

/** Battles: the overlord tower, climbed with heroes out of its own pool. */
export default feature({
  managers: {
    championDefault: ChampionDefault,
    championSkill: ChampionSkill,
    overlordAssist: OverLordAssist,
    overlordDefault: OverLordDefault,
    overlordField: OverLordField,
    overlordHeroPool: OverLordHeroPool,
    overlordHeroShop: OverLordHeroShop,
    overlordPagoda: OverLordPagoda,
    overlordPagodaBag: OverLordPagodaBag,
    overlordPagodaFmt: OverLordPagodaFmt,
    overlordPagodaMan: OverLordPagodaMan,
    overlordRank: OverLordRank,
    overlordSelectSkill: OverLordSelectSkill,
    overlordSkill: OverLordSkill,
    overlordwishhero: OverLordWishHero,
  },
  decoders: { [OverLordPagodaCmd.RET_OVERLORDPAGODA_RANK]: pbOverlordPagodaReturnRankCus },
  pages: { overlordPagodaMan: [{ manager: OverLordPagoda, tab: 0, label: '霸主之塔' }] },
});
