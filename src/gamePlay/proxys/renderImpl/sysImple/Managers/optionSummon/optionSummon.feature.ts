import { feature } from '#game';
import { OptionSummonNewManager } from './OptionSummonNewManager';

export default feature({ managers: { optionSummon: OptionSummonNewManager } });
