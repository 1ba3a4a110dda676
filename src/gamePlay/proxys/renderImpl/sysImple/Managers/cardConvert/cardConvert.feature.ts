import { feature } from '#game';
import { CardConvertManager } from './CardConvertManager';

/** Events: heroes are given away for another one. */
export default feature({ managers: { cardConvertManager: CardConvertManager } });
