import { SysRef } from '#game';
import { PfApi } from '#src/pf/PfApi';

export default {
  ActADTipPanel: () => {
    Object.defineProperty(PfApi.getMe(), 'supportAd', { value: true, configurable: true });
    SysRef.actADTipPanel.openMe();
  },
};
