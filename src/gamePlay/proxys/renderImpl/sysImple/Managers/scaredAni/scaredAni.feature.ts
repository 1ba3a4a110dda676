import { feature } from '#game';
import { SacredAniManager } from './SacredAniManager';

/** Character: the sacred beasts of the camps; gifts to one strengthen all heroes of its camp. */
export default feature({
  managers: { sacredAniManager: SacredAniManager },
  pages: { cardFrame: [{ manager: SacredAniManager, tab: 2, label: '圣兽', funId: 72, dot: 'SACRED_ANI' }] },
  redDots: ['SACRED_ANI'],
});
