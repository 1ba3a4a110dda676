import { ChapterBox } from '#classes';
import { StarGiftRow, StarGifts } from '#kit';

/** The chapters of the gem bounty. */
export default <StarGifts title="卷宗" row={<StarGiftRow as={ChapterBox} />} />;
