import { feature } from '#game';
import { ClanGuardianMannager } from './ClanGuardianMannager';
import { SelectGuardianTip } from './SelectGuardianTip';

/** Guild: spirits (守灵阁) that watch over a guild and go into battle with its members. */
export default feature({
  managers: { clanGuardian: ClanGuardianMannager, selectGuardianTip: SelectGuardianTip },
  redDots: ['CLAN', 'CLAN_GUARDIAN'],
});
