/*
 * Brings up the panels of this game with fixed data: one by sending notice 28.172 for level 1,
 * stage 1, the other directly with climb.
 */
import { SysRef } from '#game';
import { BattleSwordRwdPanel } from './BattleSwordRwdPanel';

const climb = {
  level_challenge: 1,
  stage_challenge: 1,
  level_limite: 1,
  stage_limite: 2,
  monster_already_die_num: 0,
  items: [],
  monsters: [],
  player_power: 15,
};

export default {
  BattleSwordGamePanel: () => SysRef.sendRpcNotice('28.172', { level: 1, stage: 1 }),
  BattleSwordRwdPanel: () => BattleSwordRwdPanel.getMe().openPanel(climb, true, true, () => {}),
};
