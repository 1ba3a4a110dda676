import { SysRef } from '#game';

export default {
  FruitMachineManager: () => {
    SysRef.festActManager.jumpToBottomView(11, 136);
    return SysRef.fruitMachineManager;
  },
};
