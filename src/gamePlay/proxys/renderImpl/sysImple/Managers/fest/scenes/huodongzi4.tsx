import { FestSummonCell } from '#classes';
import { GoalDialog } from '#kit';

/** All gifts for ringing the bell at a festival. */
export default <GoalDialog title="鸣钟节礼" list="lisgRwd" more="imgTipDown" as={FestSummonCell} />;
