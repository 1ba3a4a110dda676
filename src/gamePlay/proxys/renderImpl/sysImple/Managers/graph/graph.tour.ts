/*
 * Maps the name of each inscription panel to a function that opens it with something to show.
 * Pieces are picked when a function runs, not when the module loads, so they come from the bag as
 * it is then. openFilled() also changes the page, as it puts pieces into the open cells first.
 */
import { SysRef } from '#game';
import { kindOf } from './graphCells';
import { yieldOf } from './graphRules';
import { GraphBagTip } from './tip/GraphBagTip';
import { GraphOneKeyResolveTip } from './tip/GraphOneKeyResolveTip';
import { GraphOperPanel } from './tip/GraphOperPanel';
import { GraphRenameTip } from './tip/GraphRenameTip';
import { GraphResolveTip } from './tip/GraphResolveTip';
import { GraphTips } from './tip/GraphTips';
import { GraphUpTip } from './tip/GraphUpTip';
import { ResolvePrePanel } from './tip/ResolvePrePanel';

const FIRST_LOCKED = 16;

const one = (kind: number) => SysRef.graphMan.getUnequips(-1, kind)[0];

/** One in each open cell, as long as there are some: they may stand there already. */
function openFilled(): void {
  const { graphMan } = SysRef;
  for (let cell = 0; cell < FIRST_LOCKED; cell++) {
    const free = graphMan.getUnequips(-1, kindOf(cell));
    // Cell 5 takes kind 2; with three pieces to choose from it gets the one at 5 % 3 = 2. An empty
    // list has no piece to read an id from, hence the check.
    if (free.length) graphMan.reqSet(cell, free[cell % free.length].onlyId);
  }
  graphMan.openMe();
}

export default {
  GraphManager: openFilled,
  GraphBagTip: () => GraphBagTip.getMe().openMe(),
  GraphOneKeyResolveTip: () => {
    GraphOneKeyResolveTip.getMe().isGraphResolve();
    GraphOneKeyResolveTip.getMe().openMe();
  },
  GraphOperPanel: () =>
    GraphOperPanel.getMe().open({ equip: one(1), bag: SysRef.graphMan.getUnequips(-1, 1).slice(1), index: 0 }),
  GraphRenameTip: () => GraphRenameTip.getMe().open(null),
  GraphResolveTip: () => GraphResolveTip.getMe().open(one(1)),
  GraphTips: () => GraphTips.getMe().open(one(5)),
  GraphUpTip: () => GraphUpTip.getMe().open(one(5)),
  // The items are worked out from the same piece that is selected, so the two agree.
  ResolvePrePanel: () => ResolvePrePanel.getMe().open({ items: yieldOf([one(1)]), select: [one(1).onlyId] }),
};
