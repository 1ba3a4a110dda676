import type { PageHost } from '#game';
import { feature } from '#game';
import { ClanNewRedBagManager, WELFARE_DOT } from './ClanNewRedBagManager';
import { ClanRankRedBagManager } from './ClanRankRedBagManager';
import { ClanRedBagManager, GRAB_DOT } from './ClanRedBagManager';
import { ClanSendRedBagManager } from './ClanSendRedBagManager';
import { ClanWelfareRedBagManager } from './ClanWelfareRedBagManager';
import { canBuy } from './canBuy';

declare module '#game' {
  interface LocalNotices {
    /** How many packets the player can send has changed. */
    redBagsCounted: null;
  }
  interface PageHosts {
    clanNewRedBagManager: PageHost;
  }
}

/** Guild: red packets (红包) that members hang into the guild's tree for each other. */
export default feature({
  managers: {
    clanNewRedBagManager: ClanNewRedBagManager,
    clanGetRedBagMananger: ClanRedBagManager,
    clanWelfareRedBagManager: ClanWelfareRedBagManager,
  },
  pages: {
    clanNewRedBagManager: [
      { manager: ClanSendRedBagManager, tab: 0, label: '发红包', shows: canBuy },
      { manager: ClanWelfareRedBagManager, tab: 1, label: '福利', dot: WELFARE_DOT },
      { manager: ClanRedBagManager, tab: 2, label: '抢红包', dot: GRAB_DOT },
      { manager: ClanRankRedBagManager, tab: 3, label: '排行' },
    ],
  },
  redDots: ['CLAN', 'CLAN_RED_BAG'],
});
