import { feature } from '#game';
import { FruiMachineRewardManager } from './FruiMachineRewardManager';
import { FruitMachineManager } from './FruitMachineManager';
import { FruitMachineRaffleRecordManager } from './FruitMachineRaffleRecordManager';
import { FruitMachineTargetRewardManager } from './FruitMachineTargetRewardManager';
import { RET_FRUITMACHINE_ACTION } from './RET_FRUITMACHINE_ACTION';
import { RET_FRUITMACHINE_LOG } from './RET_FRUITMACHINE_LOG';

/** Draws: a mill by the tide, whose three wheels are a slot machine. */
export default feature({
  managers: {
    fruitMachineManager: FruitMachineManager,
    fruiMachineRewardManager: FruiMachineRewardManager,
    fruitMachineTargetRewardManager: FruitMachineTargetRewardManager,
    fruitMachineRaffleRecordManager: FruitMachineRaffleRecordManager,
  },
  decoders: { '28.179': RET_FRUITMACHINE_ACTION, '28.183': RET_FRUITMACHINE_LOG },
});
