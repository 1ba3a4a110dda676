import { GemDayBox } from '#classes';
import { StarCount, StarGiftRow, StarGifts } from '#kit';

/** What the stars of the gem bounty give each day. */
export default (
  <StarGifts title="每日星礼" top={136} row={<StarGiftRow as={GemDayBox} />}>
    <StarCount />
  </StarGifts>
);
