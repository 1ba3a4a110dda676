import { feature } from '#game';
import { HundredAlterManager } from './HundredAlterManager';
import { HundredManager } from './HundredManager';

export default feature({ managers: { hundredManager: HundredManager, hundredAlterManager: HundredAlterManager } });
