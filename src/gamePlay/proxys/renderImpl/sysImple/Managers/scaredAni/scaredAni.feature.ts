import { feature } from '#game';
import { SacredAniManager } from './SacredAniManager';

export default feature({
  managers: { sacredAniManager: SacredAniManager },
  pages: { cardFrame: [{ manager: SacredAniManager, tab: 2, label: '圣兽', funId: 72, dot: 'SACRED_ANI' }] },
  redDots: ['SACRED_ANI'],
});
