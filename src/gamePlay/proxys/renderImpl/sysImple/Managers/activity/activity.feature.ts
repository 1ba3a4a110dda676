import { feature } from '#game';
import { ActivityManager } from './ActivityManager';
import { RET_UPDATE_MAIN_ENTR } from './RET_UPDATE_MAIN_ENTR';

export default feature({ managers: { activityMan: ActivityManager }, decoders: { '28.4': RET_UPDATE_MAIN_ENTR } });
