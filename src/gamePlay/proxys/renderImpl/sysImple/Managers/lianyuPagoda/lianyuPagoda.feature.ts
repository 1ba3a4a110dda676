import { feature } from '#game';
import { LianyuPagodaField } from './LianyuPagodaField';
import { LianyuPagodaManager } from './LianyuPagodaManager';
import { LianyuPass } from './LianyuPass';

/** Battles: the purgatory tower, which opens high up in the trial tower. */
export default feature({
  managers: { lianyuPagoda: LianyuPagodaManager, lianyuPagodaField: LianyuPagodaField, lianyuPass: LianyuPass },
  redDots: ['LIANYUMAIN_RWD', 'LIANYUREWARD', 'PRACTICE_TOWER'],
});
