import type { Cost } from '#src/gamePlay/proxys/logicImpl/Cost';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { MessageBox } from '../messageBox/MessageBox';

/** Asks first. Whoever agrees and has too little is led to more of it. */
export function askToPay(question: string, cost: Cost, pay: () => void): void {
  MessageBox.ask(question, {
    sure: () => {
      if (!MyLogicData.isNotEnough([cost], true)) pay();
    },
  });
}
