import { feature } from '#game';
import { HuangZuJiangLinManager } from './HuangZuJiangLinManager';

export default feature({ managers: { huangZuJiangLinManager: HuangZuJiangLinManager } });
