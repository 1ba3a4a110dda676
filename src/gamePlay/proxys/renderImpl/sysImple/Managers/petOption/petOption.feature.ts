import { feature } from '#game';
import { PetOptionalNewManager } from './PetOptionalNewManager';

export default feature({ managers: { petOptional: PetOptionalNewManager } });
