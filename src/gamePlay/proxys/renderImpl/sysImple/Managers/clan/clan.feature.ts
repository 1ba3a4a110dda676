import { feature } from '#game';
import { ClanManager } from './ClanManager';
import { MyClanData } from './MyClanData';
import { stClanAssistName } from './stClanAssistName';
import { stReturnAllClanRankListCus } from './stReturnAllClanRankListCus';
import { ClanTaskManager } from './task/ClanTaskManager';
import { ClanTreasuryManager } from './treasury/ClanTreasuryManager';

/** Guild: the guild (宗门), its members and officers, tasks, donations and treasury. */
export default feature({
  managers: {
    myClanData: MyClanData,
    clanManager: ClanManager,
    clanTaskManager: ClanTaskManager,
    clanTreasury: ClanTreasuryManager,
  },
  redDots: [
    ...(['CLAN', 'CLAN_APPLY', 'CLAN_SKILL', 'CLAN_BOSS', 'CLAN_RED_BAG', 'CLAN_DONATE', 'CLAN_TASK'] as const),
    ...(['CLAN_BATTLE', 'CLAN_SECRET', 'CLAN_REALM', 'CLAN_GUARDIAN', 'CLAN_AUCTION', 'HOME'] as const),
  ],
  decoders: { '6.4': stReturnAllClanRankListCus, '6.152': stClanAssistName },
});
