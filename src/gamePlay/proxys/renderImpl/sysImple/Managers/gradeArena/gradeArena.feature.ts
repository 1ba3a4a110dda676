import { feature } from '#game';
import {
  BetInfoCus,
  DashenCus,
  MatchResultCus,
  MyFightCus,
  RET_CENTERARENAPEAKGROUP_CUS,
  ReportsCus,
} from './customizers';
import { JZJCTFight } from './JZJCTFight';
import { JZJCTManager } from './JZJCTManager';

/** Contests: the arena of grades, a ladder in the week and a knockout of its best. */
export default feature({
  managers: { jzjctManager: JZJCTManager, jzjctfight: JZJCTFight },
  redDots: ['JZJCT', 'JZJCT_REWARD', 'JZJCT_LIKE', 'JZJCT_PHASE1', 'JZJCT_PHASE2', 'CS_ENTER'],
  decoders: {
    '32.4': ReportsCus,
    '32.7': MatchResultCus,
    '32.11': DashenCus,
    '32.12': ReportsCus,
    '32.13': MyFightCus,
    '32.14': BetInfoCus,
    '32.15': RET_CENTERARENAPEAKGROUP_CUS,
  },
});
