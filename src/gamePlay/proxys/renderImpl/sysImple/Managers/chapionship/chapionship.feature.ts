import { feature } from '#game';
import { ChapionQuizPanel } from './ChapionQuizPanel';
import { ChapionRacePanel } from './ChapionRacePanel';
import { ChapionShipField } from './ChapionShipField';
import { ChapionShipManager } from './ChapionShipManager';
import { ChapionTop32Panel } from './ChapionTop32Panel';
import { FUNCTION } from './championshipRules';
import { RecordRetCus } from './RecordRetCus';

/** Contests: the championship of the server (巅峰赛), with its bracket and bets. */
export default feature({
  managers: {
    chapionShipManager: ChapionShipManager,
    chapionQuizPanel: ChapionQuizPanel,
    chapionRacePanel: ChapionRacePanel,
    chapionTop32Panel: ChapionTop32Panel,
    chapionShipField: ChapionShipField,
  },
  pages: { pvpParent: [{ manager: ChapionShipManager, tab: 1, label: '夺魁赛', funId: FUNCTION, dot: 'CUP_WORSHIP' }] },
  redDots: ['CUP_WORSHIP'],
  decoders: { '16.52': RecordRetCus },
});
