import { feature } from '#game';
import { MoreActGiftPanel } from './MoreActGiftPanel';

/** Events: tickets for draws, which many draws let the player exchange for gifts. */
export default feature({ managers: { moreActGift: MoreActGiftPanel } });
