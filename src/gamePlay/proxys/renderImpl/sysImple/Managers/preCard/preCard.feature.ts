import { feature } from '#game';
import { CardLoginFrame } from './CardLoginFrame';
import { PreCardFrame } from './PreCardFrame';

/** Events: announces a new hero, with packs before it comes and gifts for the days after. */
export default feature({ managers: { preCardFrame: PreCardFrame, cardLoginFrame: CardLoginFrame } });
