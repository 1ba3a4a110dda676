import type { Answers } from '#sample';
import { sample } from '#sample';
import { LordGrowth, Step } from './service/LordGrowth';
import { LordResult } from './service/LordResult';
import { LordService } from './service/LordService';
import { Lords } from './service/Lords';

const OPENS = 80;
const FIRST = '637620_60|637621_12|637622_10|637632_200|637633_10';

/** Star lords take their seats for badges, grow, and go with a hero of their job. */
export default sample((player): Answers => {
  const lords = new Lords(player);
  const growth = new LordGrowth(player, lords);
  const service = new LordService(player, lords);
  return {
    opensWith: 139, // 星君
    begin: (level) => {
      if (level >= OPENS) player.gain(FIRST);
    },
    dress: ({ cardonlyid }, level) => {
      if (level >= OPENS) service.dress(cardonlyid);
    },
    login: () => lords.tell(),
    heroChanged: (hero) => service.follow(hero),
    heroGone: (hero) => service.release(hero),
    adds: (hero) => lords.strengthOf(hero),
    '3.201': ({ cardonlyid, starid, type }) => {
      const outcomes: Readonly<Partial<Record<number, () => number>>> = {
        [Step.CALL]: () => growth.call(starid),
        [Step.WEAR]: () => service.wear(starid, cardonlyid),
      };
      const result = outcomes[type]?.() ?? growth.grow(type, starid);
      if (!result || result === LordResult.CALLED) lords.tell();
      player.send('3.201', { type, starid, cardonlyid, result });
    },
  };
});
