import { feature } from '#game';
import { CardLoginFrame } from './CardLoginFrame';
import { PreCardFrame } from './PreCardFrame';

export default feature({ managers: { preCardFrame: PreCardFrame, cardLoginFrame: CardLoginFrame } });
