import { feature } from '#game';
import { CardFormatManager } from './CardFormatManager';

export default feature({ managers: { cardFormatManager: CardFormatManager } });
