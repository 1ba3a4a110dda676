import { feature } from '#game';
import { MoreActGiftPanel } from './MoreActGiftPanel';

export default feature({ managers: { moreActGift: MoreActGiftPanel } });
