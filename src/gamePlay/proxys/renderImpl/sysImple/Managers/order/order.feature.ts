import { feature } from '#game';
import { OrderManager } from './OrderManager';

/** Home: a board of errands for heroes (派送). */
export default feature({ managers: { orderManager: OrderManager } });
