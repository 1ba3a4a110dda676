import { feature } from '#game';
import { FightListCus } from './FightListCus';
import { RET_TEAMARENA_MAINUI_CUS } from './RET_TEAMARENA_MAINUI_CUS';
import { RET_TEAMARENA_MATCH_CUS } from './RET_TEAMARENA_MATCH_CUS';
import { RET_TEAMARENA_RANK_CUS } from './RET_TEAMARENA_RANK_CUS';
import { RET_TEAMARENA_TEAMORDERDETAIL_CUS } from './RET_TEAMARENA_TEAMORDERDETAIL_CUS';
import { TeamArenaField } from './TeamArenaField';
import { TeamArenaManager } from './TeamArenaManager';

/** Contests: the arena of teams (组队论剑), where each member fights one of the others. */
export default feature({
  managers: { teamArenaManager: TeamArenaManager, teamArenaField: TeamArenaField },
  redDots: ['TEAM_ARENA', 'TEAM_ARENA_HALL', 'CS_ENTER'],
  decoders: {
    '31.141': RET_TEAMARENA_MAINUI_CUS,
    '31.143': RET_TEAMARENA_RANK_CUS,
    '31.147': RET_TEAMARENA_MATCH_CUS,
    '31.148': RET_TEAMARENA_TEAMORDERDETAIL_CUS,
    '31.150': FightListCus,
  },
});
