import { feature } from '#game';
import { ZhenFaManager } from './ZhenFaManager';
import { ZhenFaPanel } from './ZhenFaPanel';
import { ZhenfaTips } from './ZhenfaTips';

export default feature({
  managers: { zhenFaManager: ZhenFaManager, zhenFaPanel: ZhenFaPanel, zhenfaTips: ZhenfaTips },
  redDots: ['ZHENFA_TAB'],
});
