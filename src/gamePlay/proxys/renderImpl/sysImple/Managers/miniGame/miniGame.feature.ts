import { feature } from '#game';
import { BattleSwordManager } from './battleSword/BattleSwordManager';
import { MiniGame } from './mini/MiniGame';

export default feature({ managers: { pushBox: MiniGame, battleSword: BattleSwordManager } });
