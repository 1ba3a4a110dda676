import { feature } from '#game';
import { NyCSBossField } from './NyCSBossField';
import { NyCSBossManager } from './NyCSBossManager';

/** Events: the boss of the lantern fair, whom players of all servers fight. */
export default feature({ managers: { nyCSBossField: NyCSBossField, nyCSBoss: NyCSBossManager } });
