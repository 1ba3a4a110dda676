import { TombDayBox } from '#classes';
import { StarCount, StarGiftRow, StarGifts } from '#kit';

/** What the stars of all chapters give each day. */
export default (
  <StarGifts title="每日星礼" height={980} top={136} row={<StarGiftRow as={TombDayBox} hint />}>
    <StarCount />
  </StarGifts>
);
