import { ZhuwangTaskBox } from '#classes';
import { GoalDialog } from '#kit';

/** The goals of the day. */
export default <GoalDialog title="今日任务" list="listTask" as={ZhuwangTaskBox} />;
