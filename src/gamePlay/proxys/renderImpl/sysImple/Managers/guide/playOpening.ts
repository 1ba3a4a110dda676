import { SysRef } from '#game';
import { CreateRolePanel } from '#src/game/orv/login/view/CreateRolePanel';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { neighbours } from './neighbours';

const OPENING = 21;
const RUNNER_MODE = 2;

/** What comes before a player has a role; it ends with the choice of one. */
export function playOpening(): void {
  SysRef.sendNotice('throwStatistics', { event: OPENING });
  SysRef.funEntranceManager.hideByCmder(SysRef.stageField, true);
  if (GameArgs.args.miniGame === RUNNER_MODE && neighbours.guysManager) neighbours.guysManager.open(1, false);
  else if (neighbours.storyManager) neighbours.storyManager.playOpening(() => chooseRole(true));
  else chooseRole();
}

function chooseRole(followsStory = false): void {
  // The city comes with its bar.
  SysRef.funEntranceManager.hideByCmder(SysRef.stageField, false);
  CreateRolePanel.getMe().openMe(followsStory);
}
