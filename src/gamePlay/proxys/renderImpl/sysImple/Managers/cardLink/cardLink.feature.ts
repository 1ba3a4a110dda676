import { feature } from '#game';
import { CardLinkManager } from './CardLinkManager';

/** Heroes: links (结缘), which lend a hero the star of another one. */
export default feature({ managers: { cardLinkManager: CardLinkManager } });
