import { feature } from '#game';
import { BattleSwordManager } from './battleSword/BattleSwordManager';
import { GuysManager } from './guys/GuysManager';
import { MiniGame } from './mini/MiniGame';
import { MiniGameManager } from './puzzles/MiniGameManager';

export default feature({
  managers: { pushBox: MiniGame, battleSword: BattleSwordManager, miniGame: MiniGameManager, guysManager: GuysManager },
  redDots: ['RIDDLES'],
});
