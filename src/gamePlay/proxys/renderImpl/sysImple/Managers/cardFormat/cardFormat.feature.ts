import { feature } from '#game';
import { CardFormatManager } from './CardFormatManager';
import { FmtSumPanel } from './FmtSumPanel';

export default feature({ managers: { cardFormatManager: CardFormatManager, fmtSumPanel: FmtSumPanel } });
