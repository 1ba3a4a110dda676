import { ItemTool, SysRef } from '#game';
import { HuntRstPanel } from './HuntRstPanel';
import { StageSucPanel } from './StageSucPanel';

const hunt = () => void SysRef.funEntranceManager.changeUI2CombatMode();
const gains = () => ItemTool.splitAsItems('701001_3300|701003_1440|701013_3960');

export default {
  AutoHuntingManager: hunt,
  HuntHeadManager: hunt,
  HuntRstPanel: () => HuntRstPanel.getMe().showRst(3600, 8, 100, 1440, gains()),
  StageSucPanel: () => StageSucPanel.getMe().showInfo(8, 100, 200, gains(), 1001),
};
