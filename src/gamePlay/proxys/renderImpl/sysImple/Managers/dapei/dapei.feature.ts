import { feature } from '#game';
import { PeiZhuangManager } from './PeiZhuangManager';

/** Heroes: how the best players build a hero (高手方案). */
export default feature({ managers: { peizhuangmanager: PeiZhuangManager } });
