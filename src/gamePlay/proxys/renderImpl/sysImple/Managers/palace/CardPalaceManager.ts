import { PageFrame } from '#game';
import { yingxiongshendianzhuUI } from '#views';

/** The window around all that the palace does for heroes. */
export class CardPalaceManager extends PageFrame<yingxiongshendianzhuUI> {
  static override readonly FUN_ID = 65;
  protected override readonly bar = 'tabCardOper';

  constructor() {
    super(yingxiongshendianzhuUI);
  }
}
