import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { QueryTools } from '#src/gamePlay/proxys/logicImpl/QueryTools';
import { leadToMore } from '../economy/leadToMore';
import type { Ware } from './Ware';
import { canPay, isSoldOut, whyNot } from './Ware';

/** Asks for a ware if the player can have it. Otherwise they hear why not, or what leads to more of what it costs. */
export function tryToBuy<W extends Ware>(ware: W, ask: (ware: W) => void): void {
  const { type } = ware.cost;
  const lock = whyNot(ware);
  if (lock) SendMsgTools.message(lock);
  else if (isSoldOut(ware)) SendMsgTools.messageLocalText(Texts.SOLD_OUT);
  else if (canPay(ware)) ask(ware);
  else if (!leadToMore(type))
    SendMsgTools.messageLocalText(Texts.NOT_ENOUGH, [QueryTools.getQuantityOfItems(type).name]);
}
