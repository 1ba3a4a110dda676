import { feature } from '#game';
import { ChipScoreManager } from './ChipScoreManager';
import { DomainReturn } from './DomainReturn';
import { GemScore } from './GemScore';
import { GraphUPManager } from './GraphUPManager';
import { LimitManager } from './LimitManager';
import { ZhenFaUpManager } from './ZhenFaUpManager';

/** Events: the window of the events for a limited time, and those that belong to no other feature. */
export default feature({
  managers: {
    limitManager: LimitManager,
    gemScore: GemScore,
    chipScoreManager: ChipScoreManager,
    domainReturn: DomainReturn,
    graphUPManager: GraphUPManager,
    zhenFaUpManager: ZhenFaUpManager,
  },
});
