import { feature } from '#game';
import { CardRiseManager } from './CardRiseManager';
import { RiseFormatManager } from './RiseFormatManager';

export default feature({ managers: { cardRiseMan: CardRiseManager, riseFormatMan: RiseFormatManager } });
