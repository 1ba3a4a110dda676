import { feature } from '#game';
import { Purchases } from './Purchases';

export default feature({ managers: { purchases: Purchases } });
