import { feature } from '#game';
import { CardConvertManager } from './CardConvertManager';

export default feature({ managers: { cardConvertManager: CardConvertManager } });
