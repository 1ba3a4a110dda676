import { FightRetCus, feature } from '#game';
import type { pbQueryTianTiFightRet } from '#netData';
import { LadderField } from './LadderField';
import { LadderManager } from './LadderManager';

/** Contests: the ladder (登梯), where whoever beats somebody above takes their rank. */
export default feature({
  managers: { ladderManager: LadderManager, ladderField: LadderField },
  pages: { pvpParent: [{ manager: LadderManager, tab: 3, label: '云梯', funId: 15, dot: 'LADDER_RECORD' }] },
  redDots: ['LADDER_RECORD'],
  decoders: { '31.23': FightRetCus<pbQueryTianTiFightRet> },
});
