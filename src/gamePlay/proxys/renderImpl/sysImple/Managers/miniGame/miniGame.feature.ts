import { feature } from '#game';
import { BattleSwordManager } from './battleSword/BattleSwordManager';
import { GuysManager } from './guys/GuysManager';
import { MiniGame } from './mini/MiniGame';
import { MiniGameManager } from './puzzles/MiniGameManager';

/** Games: riddles, blocks to push, sword towers and a crowd that runs up a road. */
export default feature({
  managers: { pushBox: MiniGame, battleSword: BattleSwordManager, miniGame: MiniGameManager, guysManager: GuysManager },
  redDots: ['RIDDLES'],
});
