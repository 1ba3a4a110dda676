import { feature } from '#game';
import { BossCaveBP } from './BossCaveBP';
import { BossCaveField } from './BossCaveField';
import { BossCaveManager } from './BossCaveManager';
import { BossCaveRank } from './BossCaveRank';
import { stBossCaveOperate } from './stBossCaveOperate';

/** Battles: beasts' nests (妖兽巢), whose beasts friends fight together. */
export default feature({
  managers: {
    bossCaveManager: BossCaveManager,
    bossCaveField: BossCaveField,
    bossCaveRank: BossCaveRank,
    bossCaveBP: BossCaveBP,
  },
  decoders: { '32.33': stBossCaveOperate },
  redDots: ['BossCaves', 'BossCaves_explore', 'BossCaves_fight', 'BossCaves_assistFight'],
});
