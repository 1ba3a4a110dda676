import { feature } from '#game';
import { PeiZhuangManager } from './PeiZhuangManager';

export default feature({ managers: { peizhuangmanager: PeiZhuangManager } });
