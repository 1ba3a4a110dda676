import { PageFrame } from '#game';
import { yingxiongkuangUI } from '#views';

/** The dot of its button in the city. */
const HEROES = 2;

/** The window around all that has to do with heroes. */
export class CardFrame extends PageFrame<yingxiongkuangUI> {
  protected override readonly bar = 'tabCardFunc';

  constructor() {
    super(yingxiongkuangUI);
  }

  protected override get entryDot(): number {
    return HEROES;
  }
}
