/*
 * Serves loans of heroes for two modes, each with its own `Loans` and its own opening level.
 * "30.19" tells the state of both, while "30.18" lists, hires or lends in one.
 */
import { isUnlocked, LoanRet, Loans, sample } from '#sample';
import { eDispatchType, eOperate } from './supportRules';

const types = [eDispatchType.DivinePillar, eDispatchType.Abyss];
/** By the mode. The corridor opens first. */
const FUNCTIONS = [
  203, // 天柱
  194, // 渊廊
];

/** Guild mates lend each other heroes. */
export default sample((player) => {
  const tell = (): void => player.send('30.19', { typeinfo: types.map((type) => Loans.of(player, type).info) });
  return {
    opensWith: FUNCTIONS,
    login: tell,
    newDay: tell,
    '30.18': ({ cardonlyid, operate, playerid, type }) => {
      // The type is checked first, so that an unknown one never serves as an index into
      // `FUNCTIONS`.
      const isOpen = (types as readonly number[]).includes(type) && isUnlocked(player, FUNCTIONS[type]);
      if (!isOpen) return player.send('30.18', { operate, type, ret: 2 });
      const loans = Loans.of(player, type);
      if (operate === eOperate.ShowDispatchList)
        return player.send('30.18', { operate, type, ret: LoanRet.ERR_Success, list: loans.offers });
      // Stays 1 if the operation is neither hiring nor lending.
      let ret = 1;
      if (operate === eOperate.Hire) ret = loans.hire(playerid, cardonlyid);
      if (operate === eOperate.Dispatch) ret = loans.lend(cardonlyid);
      // The new counts go out before the answer, and only if something changed.
      if (!ret) tell();
      player.send('30.18', { operate, type, ret, cardonlyid, playerid });
    },
  };
});
