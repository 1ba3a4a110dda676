import { feature } from '#game';
import { PetOptionalNewManager } from './PetOptionalNewManager';

/** Draws: a whistle that calls a pet of the player's choice. */
export default feature({ managers: { petOptional: PetOptionalNewManager } });
