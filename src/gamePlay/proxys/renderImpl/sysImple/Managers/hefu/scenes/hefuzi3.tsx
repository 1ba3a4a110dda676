import { GoalDialog } from '#kit';

/** What points bring. */
export default <GoalDialog title="积分礼包" list="lisgRwd" more="imgTipDown" />;
