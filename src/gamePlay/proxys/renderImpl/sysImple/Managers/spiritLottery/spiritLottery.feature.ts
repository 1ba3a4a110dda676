import { feature } from '#game';
import { ZenSpiritWorldManager } from './ZenSpiritWorldManager';

/** Draws: incense that calls a featured pet. */
export default feature({
  managers: { zenSpiritWorldManager: ZenSpiritWorldManager },
  redDots: ['RELIC_ZLXS_LOTTERY'],
});
