import { feature } from '#game';
import { Earned } from './Earned';
import { Purchases } from './Purchases';

/** Ground: the cells, dialogs and requests of whatever is sold in any shop. */
export default feature({ managers: { purchases: Purchases, earned: Earned } });
