import { SysRef } from '#game';
import { MultiFmtSumPanel } from './MultiFmtSumPanel';

export default {
  CardFormatManager: () => SysRef.cardFormatManager.openID(0),
  FmtSumPanel: () => SysRef.fmtSumPanel.showSum([0, 0, 1, 4]),
  MultiFmtSumPanel: () => {
    SysRef.cardFormatManager.openID(4);
    MultiFmtSumPanel.getMe().open(SysRef.cardFormatManager);
  },
};
