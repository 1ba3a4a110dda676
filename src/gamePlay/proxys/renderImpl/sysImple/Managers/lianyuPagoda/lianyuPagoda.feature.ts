import { feature } from '#game';
import { LianyuPagodaField } from './LianyuPagodaField';
import { LianyuPagodaManager } from './LianyuPagodaManager';

export default feature({
  managers: { lianyuPagoda: LianyuPagodaManager, lianyuPagodaField: LianyuPagodaField },
  redDots: ['LIANYUMAIN_RWD', 'PRACTICE_TOWER'],
});
