import { feature } from '#game';
import { ZhenFaManager } from './ZhenFaManager';
import { ZhenFaPanel } from './ZhenFaPanel';
import { ZhenfaTips } from './ZhenfaTips';

/** Heroes: battle arrays (战阵), which strengthen a line-up by who stands where. */
export default feature({
  managers: { zhenFaManager: ZhenFaManager, zhenFaPanel: ZhenFaPanel, zhenfaTips: ZhenfaTips },
  pages: { cardFrame: [{ manager: ZhenFaManager, tab: 3, label: '战阵', dot: 'ZHENFA_TAB' }] },
  redDots: ['ZHENFA_TAB'],
});
