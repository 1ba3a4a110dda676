import { feature } from '#game';
import { FantasyBossField } from './FantasyBossField';
import { FantasyBossManager } from './FantasyBossManager';

export default feature({ managers: { fantasyBossField: FantasyBossField, fantasyBossManager: FantasyBossManager } });
