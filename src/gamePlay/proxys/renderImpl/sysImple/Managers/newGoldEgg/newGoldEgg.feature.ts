import { feature } from '#game';
import { GoldEggNewManager } from './GoldEggNewManager';

export default feature({
  managers: { goldEggNewManager: GoldEggNewManager },
  redDots: ['GOLDEGG_NEW', 'GOLDEGGONEKEY_NEW', 'GOLDEGGNEXT_NEW'],
});
