import { feature } from '#game';
import { CardFeatureTip } from './CardFeatureTip';

export default feature({ managers: { cardFeatureTip: CardFeatureTip } });
