import { feature } from '#game';
import { FantasyBossField } from './FantasyBossField';
import { FantasyBossManager } from './FantasyBossManager';

/** Events: a dream whose bosses (幻境首领) lie one above the other. */
export default feature({ managers: { fantasyBossField: FantasyBossField, fantasyBossManager: FantasyBossManager } });
