import { feature } from '#game';
import { OptionFanPaiAct } from './OptionFanPaiAct';

export default feature({ managers: { optionFanPai: OptionFanPaiAct }, redDots: ['OPTION_FANPAI'] });
