import { feature } from '#game';
import { ChipScoreManager } from './ChipScoreManager';
import { DomainReturn } from './DomainReturn';
import { GemScore } from './GemScore';
import { GraphUPManager } from './GraphUPManager';
import { LimitManager } from './LimitManager';
import { ZhenFaUpManager } from './ZhenFaUpManager';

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
