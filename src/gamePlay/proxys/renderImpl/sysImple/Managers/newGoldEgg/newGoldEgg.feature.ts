import { feature } from '#game';
import { GoldEggNewManager } from './GoldEggNewManager';

/** Draws: sixteen eggs on a board. */
export default feature({
  managers: { goldEggNewManager: GoldEggNewManager },
  redDots: ['GOLDEGG_NEW', 'GOLDEGGONEKEY_NEW', 'GOLDEGGNEXT_NEW'],
});
