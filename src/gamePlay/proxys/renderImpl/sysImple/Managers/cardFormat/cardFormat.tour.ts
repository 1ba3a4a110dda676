import { AdvFmtType, CardTool, SysRef } from '#game';
import { pause } from '#test/walk/waiting';
import { MultiFmtSumPanel } from './MultiFmtSumPanel';

/** Two have been wounded, one has fallen. */
const wounded = () =>
  CardTool.getCards().map((card, i) => {
    card.ext = { hero: card.Data, hpMax: 100, hpnow: [100, 35, 0][i] ?? 100 };
    return card;
  });

export default {
  AdvFmtManager: () => SysRef.advFmtManager.open4Fmt(AdvFmtType.HERO_EXPEDITION, wounded()),
  CardFormatManager: () => SysRef.cardFormatManager.openID(0),
  FmtSumPanel: () => SysRef.fmtSumPanel.showSum([0, 0, 1, 4]),
  MultiFmtSumPanel: async () => {
    SysRef.cardFormatManager.openID(4);
    await pause(1000);
    MultiFmtSumPanel.getMe().open(SysRef.cardFormatManager);
  },
};
