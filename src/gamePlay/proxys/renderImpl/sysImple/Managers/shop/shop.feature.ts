import { feature } from '#game';
import { GoodTips } from './GoodTips';

export default feature({ managers: { goodTips: GoodTips } });
