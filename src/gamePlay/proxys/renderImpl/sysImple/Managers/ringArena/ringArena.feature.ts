import { feature } from '#game';
import { CSArenaField } from './CSArenaField';
import { CSArenaManager } from './CSArenaManager';
import { FightResCus } from './FightResCus';

/** Contests: the ring (跨泽擂台), where players of all servers meet in series of three fights. */
export default feature({
  managers: { csArenaManager: CSArenaManager, csArenaField: CSArenaField },
  decoders: { '31.8': FightResCus },
  redDots: ['CS_ENTER', 'RING_RECORD'],
});
