import { SysRef } from '#game';
import { until } from '../../../../../../../test/walk/waiting';

export default {
  GodCastSupport: async () => {
    const { godCastSupport } = SysRef;
    godCastSupport.showPanel(1);
    await until(() => godCastSupport.isOpen);
    godCastSupport.uiLoader!.view!.tabSupport.selectedIndex = 1;
  },
};
