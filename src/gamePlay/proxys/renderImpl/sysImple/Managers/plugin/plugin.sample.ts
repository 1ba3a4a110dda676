import { sample } from '#sample';

const DONE = 0;
const NOTHING_TO_DO = 3;

/** There is always more to do, until the action for all has done it for the day. */
export default sample((player) => {
  const done = new Set<number>();
  return {
    newDay: () => done.clear(),
    '2.155': ({ nFuncId, bAll, nVal }) => {
      const nRet = done.has(nFuncId) ? NOTHING_TO_DO : DONE;
      if (bAll) done.add(nFuncId);
      player.send('2.155', { nFuncId, bAll, nVal, nRet });
    },
  };
});
