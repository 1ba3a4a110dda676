import { feature } from '#game';
import { AdvFmtManager } from './AdvFmtManager';
import { CardFormatManager } from './CardFormatManager';
import { FmtSumPanel } from './FmtSumPanel';

export default feature({
  managers: { cardFormatManager: CardFormatManager, advFmtManager: AdvFmtManager, fmtSumPanel: FmtSumPanel },
});
