import { feature } from '#game';
import { CardRiseManager } from './CardRiseManager';
import { RiseFormatManager } from './RiseFormatManager';

/** Heroes: ascension, ten steps a realm and a tribulation (渡劫) at its top. */
export default feature({ managers: { cardRiseMan: CardRiseManager, riseFormatMan: RiseFormatManager } });
