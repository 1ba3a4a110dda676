import { feature } from '#game';
import { LianyuPagodaField } from './LianyuPagodaField';
import { LianyuPagodaManager } from './LianyuPagodaManager';

/** Battles: the purgatory tower, which opens high up in the trial tower. */
export default feature({
  managers: { lianyuPagoda: LianyuPagodaManager, lianyuPagodaField: LianyuPagodaField },
  redDots: ['LIANYUMAIN_RWD', 'PRACTICE_TOWER'],
});
