import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { canSpend } from './canSpend';
import type { Ware } from './Ware';
import { isSoldOut, whyNot } from './Ware';

/** Asks for a ware if the player can have it. Otherwise they hear why not, or what leads to more of what it costs. */
export function tryToBuy<W extends Ware>(ware: W, ask: (ware: W) => void): void {
  const { type, value } = ware.cost;
  const lock = whyNot(ware);
  if (lock) SendMsgTools.message(lock);
  else if (isSoldOut(ware)) SendMsgTools.messageLocalText(Texts.SOLD_OUT);
  else if (canSpend(type, value)) ask(ware);
}
