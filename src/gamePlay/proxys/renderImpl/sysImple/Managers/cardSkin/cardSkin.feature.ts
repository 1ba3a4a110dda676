import { feature } from '#game';
import { CardFeatureTip } from './CardFeatureTip';

/** Heroes: the wardrobe of a hero, whose skins also make it stronger. */
export default feature({ managers: { cardFeatureTip: CardFeatureTip } });
