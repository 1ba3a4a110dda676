import { FightRetCus, feature } from '#game';
import type { pbNianMonsterRet } from '#netData';
import { NianMonsterNewManager } from './NianMonsterNewManager';

export default feature({
  managers: { nianMonsterManager: NianMonsterNewManager },
  decoders: { '16.83': FightRetCus<pbNianMonsterRet> },
});
