import type { ManagerBase } from '../../ManagerBase';
import { reach } from '../../reach';
import { ItemGetPanel } from '../item/ItemGetPanel';
import { tips } from './neighbours';

/** From a tip to the hero's page of the gallery. */
export function showHero(tip: ManagerBase, cardId: number): void {
  const library = reach(tips.cardLibraManager);
  if (!library) return;
  ItemGetPanel.getMe().closeMe();
  tips.shopManager?.closeMe();
  tip.closeMe();
  library.openCardPanel(cardId);
}
