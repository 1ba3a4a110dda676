/*
 * Opens each riddle panel under its own key. The ids given to showMe make these replays, so
 * solving one here neither moves the story on nor brings rewards.
 */
import { SysRef } from '#game';
import { GameOverManager } from './GameOverManager';
import { MiniGame1 } from './MiniGame1';
import { MiniGame3 } from './MiniGame3';
import { MiniGame4 } from './MiniGame4';
import { MiniGameTpl } from './MiniGameTpl';
import { Minigame2 } from './Minigame2';
import { MinigameRwdPanel } from './MinigameRwdPanel';

export default {
  // If riddle 1 isn't found, the rewards are undefined, as when chaFail leaves them out.
  GameOverManager: () => GameOverManager.getMe().showRet(true, 1, MiniGameTpl.find(1)?.rwd),
  MiniGame1: () => MiniGame1.getMe().showMe(2),
  Minigame2: () => Minigame2.getMe().showMe(5),
  MiniGame3: () => MiniGame3.getMe().showMe(3),
  MiniGame4: () => MiniGame4.getMe().showMe(1),
  MiniGameManager: () => SysRef.miniGame.openMe(),
  MinigameRwdPanel: () => MinigameRwdPanel.getMe().openMe(),
};
