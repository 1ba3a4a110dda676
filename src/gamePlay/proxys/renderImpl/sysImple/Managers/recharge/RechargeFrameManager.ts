import { PageFrame } from '#game';
import { chongzhiUI } from '#views';

/** The window around all that is sold for money. */
export class RechargeFrameManager extends PageFrame<chongzhiUI> {
  protected override readonly bar = 'tabRecharge';

  constructor() {
    super(chongzhiUI);
  }
}
