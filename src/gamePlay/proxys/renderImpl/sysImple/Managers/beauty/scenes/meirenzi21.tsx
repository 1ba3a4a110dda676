/*
 * Sets up the shared TakenPicker for choosing a beauty from listBeauty.
 */
import { BeautyOperCell } from '#classes';
import { TakenPicker } from '#scenes/_taken';

export default <TakenPicker title="选择佳人" as={BeautyOperCell} list="listBeauty" long />;
