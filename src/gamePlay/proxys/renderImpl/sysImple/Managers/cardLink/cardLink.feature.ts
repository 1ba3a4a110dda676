import { feature } from '#game';
import { CardLinkManager } from './CardLinkManager';

export default feature({ managers: { cardLinkManager: CardLinkManager } });
