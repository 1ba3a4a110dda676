import { FightRetCus, feature } from '#game';
import type { pbNianMonsterRet } from '#netData';
import { NianMonsterNewManager } from './NianMonsterNewManager';

/** Events: the beast of the year's last nights, which all drive away. */
export default feature({
  managers: { nianMonsterManager: NianMonsterNewManager },
  decoders: { '16.83': FightRetCus<pbNianMonsterRet> },
});
