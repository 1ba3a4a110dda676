import { FightRetCus, feature } from '#game';
import type { pbNianMonsterRet } from '#netData';
import { FuRuiNianShouActFrameManager } from './FuRuiNianShouActFrameManager';

export default feature({
  managers: { fuRuiNianShouManager: FuRuiNianShouActFrameManager },
  decoders: { '16.102': FightRetCus<pbNianMonsterRet> },
});
