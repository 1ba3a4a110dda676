import { sample } from '#sample';

const [DONE, NOTHING_TO_DO] = [0, 3];

/** There is always more to do, until the action for all has done it for the day. */
export default sample((player) => {
  const done = new Map<number, number>();
  return {
    '2.155': ({ nFuncId, bAll, nVal }) => {
      const today = Math.floor(player.now / 86400);
      const nRet = done.get(nFuncId) === today ? NOTHING_TO_DO : DONE;
      if (bAll) done.set(nFuncId, today);
      player.send('2.155', { nFuncId, bAll, nVal, nRet });
    },
  };
});
