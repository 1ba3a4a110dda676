import { TombTaskRwdCell } from '#classes';
import { StarGiftRow, StarGifts } from '#kit';

/** What the stars of a chapter give. */
export default <StarGifts title="章节星礼" height={720} row={<StarGiftRow as={TombTaskRwdCell} />} />;
