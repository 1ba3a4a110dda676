import { feature } from '#game';
import { ZenSpiritWorldManager } from './ZenSpiritWorldManager';

export default feature({
  managers: { zenSpiritWorldManager: ZenSpiritWorldManager },
  redDots: ['RELIC_ZLXS_LOTTERY'],
});
