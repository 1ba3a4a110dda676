import { SysRef, Time } from '#game';

export default {
  LuckBoxManager: () => {
    // It stands open from morning to evening.
    Time.sync(Time.now.at(12).ms);
    SysRef.luckBoxManager.setOpen();
    SysRef.luckBoxManager.openMe();
    return SysRef.luckBoxManager;
  },
};
