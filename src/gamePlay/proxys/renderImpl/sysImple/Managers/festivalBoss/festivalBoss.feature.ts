import { feature } from '#game';
import { NyCSBossField } from './NyCSBossField';
import { NyCSBossManager } from './NyCSBossManager';

export default feature({ managers: { nyCSBossField: NyCSBossField, nyCSBoss: NyCSBossManager } });
