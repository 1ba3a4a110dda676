import type { Cost } from '#src/gamePlay/proxys/logicImpl/Cost';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { MessageBox } from '../messageBox/MessageBox';
import type { Obstacle } from './mayBuy';
import { isBarred } from './mayBuy';

/** Asks first, unless it can't be had anyway. Whoever agrees and has too little is led to more of it. */
export function askToPay(question: string, cost: Cost, pay: () => void, obstacle?: Obstacle | false | null): void {
  if (isBarred(obstacle)) return;
  MessageBox.ask(question, {
    isOfToday: true,
    sure: () => {
      if (!MyLogicData.isNotEnough([cost], true)) pay();
    },
  });
}
