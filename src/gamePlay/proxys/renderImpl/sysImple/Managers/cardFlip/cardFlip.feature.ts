import { feature } from '#game';
import { OptionFanPaiAct } from './OptionFanPaiAct';

/** Draws: cards to turn over, for a grand prize that the player has chosen. */
export default feature({ managers: { optionFanPai: OptionFanPaiAct }, redDots: ['OPTION_FANPAI'] });
