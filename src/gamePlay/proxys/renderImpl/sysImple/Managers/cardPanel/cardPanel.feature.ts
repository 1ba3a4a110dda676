import { feature } from '#game';
import { CardPanel } from './CardPanel';

export default feature({ managers: { cardMain: CardPanel } });
