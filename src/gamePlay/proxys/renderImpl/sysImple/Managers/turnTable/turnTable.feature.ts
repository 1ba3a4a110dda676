import { feature } from '#game';
import { TurnTableManager } from './TurnTableManager';

/** Draws: three wheels of eight prizes. */
export default feature({
  managers: { turnTableManager: TurnTableManager },
  redDots: ['NORMAL_TABLE', 'HIGH_TABLE', 'RUNE_TABLE'],
  pages: {
    welfareManager: [
      { manager: TurnTableManager, tab: 6, tag: 'zhuanpan', label: '转轮', dot: 1106, funId: TurnTableManager.FUN_ID },
    ],
  },
});
