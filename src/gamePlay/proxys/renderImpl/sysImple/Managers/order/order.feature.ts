import { feature } from '#game';
import { OrderManager } from './OrderManager';

export default feature({ managers: { orderManager: OrderManager } });
