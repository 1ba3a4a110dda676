/*
 * Opens the climb's window and waits until its panel is open.
 */
import { SysRef } from '#game';
import { until } from '#test/walk/waiting';

export default {
  RisePanel: async () => {
    SysRef.riseManager.openMe();
    await until(() => SysRef.risePanel.isOpen);
  },
};
