/*
 * Maps each page of the event to a function that brings it up: tabs are opened through the
 * manager, which then hands out the window, and the field is shown with a fixed battle.
 */
import { ActivityType, NewSerType, SysRef, standBattle } from '#game';

const BATTLE = 67_388_001;
const tab = (subType: number) => () => {
  SysRef.worldBossManager.jumpToBottomView(ActivityType.WORLD_BOSS, subType);
  return SysRef.worldBossManager.id2Open[ActivityType.WORLD_BOSS][subType];
};

export default {
  WorldBossAct: tab(1),
  WorldBossTaskAct: tab(NewSerType.WORLDBOSS_TASK),
  ScoreStoreAct: tab(NewSerType.WORLDBOSS_JIFEN),
  WorldBossField: () => standBattle(BATTLE, SysRef.worldBossField),
};
