import { feature } from '#game';
import { CSArenaField } from './CSArenaField';
import { CSArenaManager } from './CSArenaManager';
import { FightResCus } from './FightResCus';

export default feature({
  managers: { csArenaManager: CSArenaManager, csArenaField: CSArenaField },
  decoders: { '31.8': FightResCus },
  redDots: ['CS_ENTER'],
});
