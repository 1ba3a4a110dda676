import { feature } from '#game';
import { Earned } from './Earned';
import { Purchases } from './Purchases';

export default feature({ managers: { purchases: Purchases, earned: Earned } });
