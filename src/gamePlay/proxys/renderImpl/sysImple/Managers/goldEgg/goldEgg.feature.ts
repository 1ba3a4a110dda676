import { feature } from '#game';
import { GoldEggManager } from './GoldEggManager';

export default feature({ managers: { goldEggManager: GoldEggManager } });
