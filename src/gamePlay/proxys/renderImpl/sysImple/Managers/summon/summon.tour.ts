/*
 * Shows the panels of the draw with fixed data, one function for each panel, so any of them can be
 * looked at without a draw. The ids in `TEN` become `items`, one of each, for the panels that list
 * results, while `prizes` feeds the tip. Two entries first set shared state, on `GameArgs` or on
 * the summon manager, and open their window after it.
 */
import { SysRef } from '#game';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { CardAniPanel } from './CardAniPanel';
import { FreeCardSummonRetPanel } from './FreeCardSummonRetPanel';
import { FreeSummonRetPanel } from './FreeSummonRetPanel';
import { HundredRetPanel } from './HundredRetPanel';
import { InterGralTip } from './InterGralTip';
import { SummonRetPanel } from './SummonRetPanel';
import { SummonTipPanel } from './SummonTipPanel';

const TEN = [511004, 512002, 521001, 516003, 511011, 514012, 512005, 206005, 513007, 511005];
const items = TEN.map((itemid) => ({ itemid, itemcount: 1 }));
const prizes = [511011, 512010, 513030, 514010, 515003, 516011].map((dwBaseId) => ({ dwBaseId, dwCount: 1 }));

export default {
  HundredDraws: () => {
    // Spreading the old args keeps the other settings. The flag is in place before the window
    // opens.
    GameArgs.args = { ...GameArgs.args, hundredDraws: true };
    SysRef.hundredcigarettes.openMe();
  },
  CardAniPanel: () => {
    // `showPanel` below gets nothing about price or count; these stand on the shared manager, so
    // they are set first.
    SysRef.summonManager.againInfo = { type: 3, id: 209102, cnt: 10, srcType: 2, price: 2700 };
    CardAniPanel.getMe().showPanel({ item: TEN, operItems: TEN.map(() => 1) });
  },
  FreeCardSummonRetPanel: () => FreeCardSummonRetPanel.getMe().showPanel(items, { hideItem: true }),
  FreeSummonRetPanel: () =>
    FreeSummonRetPanel.getMe().showPanel(items, { type: 44, desc: '四种元素的鸣钟结果中，可以保留一种' }),
  HundredRetPanel: () => HundredRetPanel.getMe().showPanel(items, { desc: '领取', btnDesc: '再鸣钟一次' }),
  InterGralTip: () => InterGralTip.getMe().open({ index: 3, tips: prizes }),
  SummonRetPanel: () => SummonRetPanel.getMe().showPanel(items, { hideItem: true }),
  SummonTipPanel: () => SummonTipPanel.getMe().showPanel({ type: 3, price: 2700, cnt: 10 }),
};
