import type { Cost } from '#src/gamePlay/proxys/logicImpl/Cost';
import { readCost } from '#src/gamePlay/proxys/logicImpl/Cost';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { leadToMore } from './leadToMore';

/** Leads to the first thing that the player can't pay. For requests that the server refuses in its own words. */
export function leadToMissing(costs: readonly Cost[]): void {
  const lack = MyLogicData.isNotEnough(costs);
  if (lack) leadToMore(readCost(lack).id);
}
