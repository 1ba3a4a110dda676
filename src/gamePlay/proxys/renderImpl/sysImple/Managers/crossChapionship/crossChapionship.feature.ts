import { feature } from '#game';
import { CsChapionField } from './CsChapionField';
import { CsChapionManager } from './CsChapionManager';
import { CsChpionBarrage } from './CsChpionBarrage';
import { FUNCTION } from './crossRules';

/** Contests: the championship between servers, one evening a week. */
export default feature({
  managers: { csChapion: CsChapionManager, csChapionField: CsChapionField, csChpionBarrage: CsChpionBarrage },
  pages: {
    pvpParent: [{ manager: CsChapionManager, tab: 2, label: '跨泽夺魁', funId: FUNCTION, dot: 'CROSS_CUP_WORSHIP' }],
  },
  redDots: ['CROSS_CUP_WORSHIP'],
});
