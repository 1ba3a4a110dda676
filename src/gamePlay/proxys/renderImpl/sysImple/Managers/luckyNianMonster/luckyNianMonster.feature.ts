import { FightRetCus, feature } from '#game';
import type { pbNianMonsterRet } from '#netData';
import { FuRuiNianShouActFrameManager } from './FuRuiNianShouActFrameManager';

/** Events: the fair after the year's last nights, with a lucky beast (福瑞年兽) and what surrounds it. */
export default feature({
  managers: { fuRuiNianShouManager: FuRuiNianShouActFrameManager },
  decoders: { '16.102': FightRetCus<pbNianMonsterRet> },
});
