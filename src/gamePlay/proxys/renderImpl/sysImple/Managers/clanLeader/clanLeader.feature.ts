import type { PageHost } from '#game';
import { feature } from '#game';
import { ClanLeaderManager } from './ClanLeaderManager';

declare module '#game' {
  interface PageHosts {
    clanLeaderMan: PageHost;
  }
}

export default feature({ managers: { clanLeaderMan: ClanLeaderManager } });
