import { feature } from '#game';
import { HundredAlterManager } from './HundredAlterManager';
import { HundredManager } from './HundredManager';

/** Rewards: a pass for the first hundred draws (百鸣礼), and again as an event. */
export default feature({ managers: { hundredManager: HundredManager, hundredAlterManager: HundredAlterManager } });
