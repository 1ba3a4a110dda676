/*
 * Answers the assistant's request: checks the privilege, does the chore, books its gains and sends
 * a result code back with the fields of the request.
 */
import { Investment, sample } from '#sample';
import { eTeQuanType } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/eTeQuanType';

const FUNCTION = 128;
const Ret = { DONE: 0, NO_PRIVILEGE: 1, NOTHING_TO_DO: 3 } as const;

/** Does what the features have to do for the player. */
export default sample((player) => {
  const work = (chore: number, all: boolean): number => {
    if (!player.privilege(eTeQuanType.ETQT_PLUG)) return Ret.NO_PRIVILEGE;
    const gains = player.assist(chore, all);
    const items = gains.filter(Boolean).join('|');
    const infos = player.earn(new Investment(player).sumOf(items));
    if (infos.length) player.send('28.43', { infos });
    // Blank gains are dropped from `items` but still count here, so a chore that brought nothing
    // is done all the same.
    return gains.length ? Ret.DONE : Ret.NOTHING_TO_DO;
  };
  return {
    opensWith: FUNCTION,
    '2.155': ({ bAll, nFuncId, nVal }) => player.send('2.155', { nFuncId, bAll, nVal, nRet: work(nFuncId, bAll) }),
  };
});
