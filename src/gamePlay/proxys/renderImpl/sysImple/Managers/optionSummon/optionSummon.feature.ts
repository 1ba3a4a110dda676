import { feature } from '#game';
import { OptionSummonNewManager } from './OptionSummonNewManager';

/** Draws: a bell that brings a hero of the player's choice. */
export default feature({ managers: { optionSummon: OptionSummonNewManager } });
