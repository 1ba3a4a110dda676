import { feature } from '#game';
import { AdvFmtManager } from './AdvFmtManager';
import { CardFormatManager } from './CardFormatManager';
import { FmtSumPanel } from './FmtSumPanel';

/** Heroes: the editor of line-ups, from which all modes derive theirs. */
export default feature({
  managers: { cardFormatManager: CardFormatManager, advFmtManager: AdvFmtManager, fmtSumPanel: FmtSumPanel },
});
