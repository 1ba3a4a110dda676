import { single } from '../../../../../../kelto/framework/single';
import type { Card } from '../card/cardBase/Card';
import { CardTool } from '../card/cardBase/CardTool';

/** The hero whose panel was shown last. As there is no such panel yet, it is the player's first one. */
export class CardPanel {
  readonly isOpen = false;

  static getMe(): CardPanel {
    return single(CardPanel);
  }

  get card(): Card | null {
    return CardTool.getCards()[0] ?? null;
  }
  get currID(): number {
    return this.card?.OnlyID ?? 0;
  }
  /** -1 without a hero. */
  get star(): number {
    return this.card?.Star ?? -1;
  }

  /** Its red dot of inscriptions. */
  updateMingWenTip(): void {}
}
