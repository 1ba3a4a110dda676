import type { pbCardObjOnMap } from '#netData';
import type { FightResult } from '#src/gamePlay/proxys/logicImpl/cmd/pbFightResultCus';
import type { FashionTpl } from './rows/FashionTpl';

/** One with a skin keeps its id and its row. */
export type Fighter = pbCardObjOnMap & { fashion?: number; fashionTpl?: FashionTpl };

/** A battle that the server has computed. */
export type FightRecord = Omit<FightResult, 'carobjs' | 'backobjs'> & {
  readonly carobjs: Fighter[];
  readonly backobjs: Fighter[];
};
