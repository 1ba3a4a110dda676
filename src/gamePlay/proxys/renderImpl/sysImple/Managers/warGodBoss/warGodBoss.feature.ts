import { feature } from '#game';
import { BossField } from './BossField';
import { BossPanel } from './BossPanel';

export default feature({
  managers: { bossPanel: BossPanel, bossField: BossField },
  pages: { krManager: [{ manager: BossPanel, tab: 3, label: '首领', dot: 366 }] },
});
