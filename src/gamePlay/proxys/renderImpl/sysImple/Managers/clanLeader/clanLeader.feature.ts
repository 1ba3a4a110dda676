import type { PageHost } from '#game';
import { feature } from '#game';
import { ClanLeaderField } from './ClanLeaderField';
import { ClanLeaderManager } from './ClanLeaderManager';
import { ClanLeaderPage } from './ClanLeaderPage';

declare module '#game' {
  interface PageHosts {
    clanLeaderMan: PageHost;
  }
}

/** Guild: a chieftain who comes every evening and is received by all of the guild. */
export default feature({
  managers: { clanLeaderMan: ClanLeaderManager, clanLeaderPage: ClanLeaderPage, clanLeaderField: ClanLeaderField },
  pages: { clanLeaderMan: [{ manager: ClanLeaderPage, tab: 0, label: '首领', dot: 'CLAN_SECRET' }] },
  redDots: ['CLAN', 'CLAN_SECRET'],
});
