import { feature } from '#game';
import { EightLoginManager } from './EightLoginManager';
import { NewSerManager } from './NewSerManager';

export default feature({ managers: { newSerManager: NewSerManager, eightLoginManager: EightLoginManager } });
