import { feature } from '#game';
import { ClanGuardianMannager } from './ClanGuardianMannager';
import { SelectGuardianTip } from './SelectGuardianTip';

export default feature({
  managers: { clanGuardian: ClanGuardianMannager, selectGuardianTip: SelectGuardianTip },
  redDots: ['CLAN', 'CLAN_GUARDIAN'],
});
