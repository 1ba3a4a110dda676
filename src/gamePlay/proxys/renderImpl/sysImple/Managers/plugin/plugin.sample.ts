import { Investment, sample } from '#sample';

const FUNCTION = 128;
const PRIVILEGE = 11;
const Ret = { DONE: 0, NO_PRIVILEGE: 1, NOTHING_TO_DO: 3, LOW_LEVEL: 4 } as const;

/** Does what the features have to do for the player. */
export default sample((player) => {
  const opensAt = player.row('mydb_FunctionOpen_tbl', FUNCTION)?.['开启等级|d'] ?? 0;
  const work = (chore: number, all: boolean): number => {
    if (player.level < opensAt) return Ret.LOW_LEVEL;
    if (!player.privilege(PRIVILEGE)) return Ret.NO_PRIVILEGE;
    const gains = player.assist(chore, all);
    const items = gains.filter(Boolean).join('|');
    if (items) player.send('28.43', { infos: player.gain(new Investment(player).sumOf(items)) });
    return gains.length ? Ret.DONE : Ret.NOTHING_TO_DO;
  };
  return {
    '2.155': ({ bAll, nFuncId, nVal }) => player.send('2.155', { nFuncId, bAll, nVal, nRet: work(nFuncId, bAll) }),
  };
});
