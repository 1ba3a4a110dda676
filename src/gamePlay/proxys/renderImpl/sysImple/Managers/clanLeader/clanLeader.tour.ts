/*
 * Tells how to open three views of the chieftain: two from within a guild, the field from a
 * standing battle.
 */
import { SysRef, standBattle } from '#game';
import { inGuild } from '#test/walk/inGuild';
import { ClanLeaderRank } from './ClanLeaderRank';

export default {
  ClanLeaderManager: inGuild(() => SysRef.clanLeaderMan.openMe()),
  ClanLeaderField: () => standBattle(65_846_001, SysRef.clanLeaderField),
  ClanLeaderRank: inGuild(() => ClanLeaderRank.getMe().openMe()),
};
