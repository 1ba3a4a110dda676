import { PageFrame } from '#game';
import { yingxiongkuangUI } from '#views';

/** The window around all that has to do with heroes. */
export class CardFrame extends PageFrame<yingxiongkuangUI> {
  protected override readonly bar = 'tabCardFunc';

  constructor() {
    super(yingxiongkuangUI);
  }
}
