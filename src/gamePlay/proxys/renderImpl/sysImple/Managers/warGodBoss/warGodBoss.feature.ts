import { feature } from '#game';
import { BossField } from './BossField';
import { BossPanel } from './BossPanel';

/** Events: a demon below the war god's altar, on which all practise before they give chase. */
export default feature({
  managers: { bossPanel: BossPanel, bossField: BossField },
  pages: { krManager: [{ manager: BossPanel, tab: 3, label: '首领', dot: 366 }] },
});
