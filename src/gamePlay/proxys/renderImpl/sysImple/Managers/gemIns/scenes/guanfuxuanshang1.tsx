import { StarRwdCell } from '#classes';
import { StarGiftRow, StarGifts } from '#kit';

/** What the chests of a board hold. */
export default <StarGifts title="星级宝箱" row={<StarGiftRow as={StarRwdCell} />} />;
