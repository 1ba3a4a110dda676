/*
 * Brings views of the hunt on screen to be looked at, each under the name of its class: some by
 * switching to the hunt, some with made-up results, some with a battle.
 */
import { ItemTool, SysRef, standBattle } from '#game';
import { pause, until } from '#test/walk/waiting';
import { HuntRstPanel } from './HuntRstPanel';
import { PreviewInsField } from './PreviewInsField';
import { StageFieldManager } from './StageFieldManager';
import { StageSucPanel } from './StageSucPanel';

const STAGE = 1003;
/** A skin that shows itself. */
const PREVIEW = 1011001;

const hunt = () => void SysRef.funEntranceManager.changeUI2CombatMode();
const gains = () => ItemTool.splitAsItems('701001_3300|701003_1440|701013_3960');

export default {
  AutoHuntingManager: hunt,
  HuntHeadManager: hunt,
  HuntRstPanel: () => HuntRstPanel.getMe().showRst(3600, 1440, gains()),
  PreviewInsField: async () => {
    const field = PreviewInsField.getMe();
    SysRef.sendRpcNotice('7.37', { indexval: PREVIEW });
    // The battle comes with the answer, so this waits until a hero stands in the field and a
    // little longer, then pauses to hold the picture still.
    await until(() => field.selfStages.some(({ visible }) => visible));
    await pause(1200);
    field.pauseFight();
  },
  StageFieldManager: () => standBattle(STAGE, StageFieldManager.getMe()),
  StageSucPanel: () => StageSucPanel.getMe().showInfo(8, 100, 200, gains(), 1001),
};
