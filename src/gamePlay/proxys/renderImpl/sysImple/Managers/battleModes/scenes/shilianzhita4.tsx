import { PracticeTowerRwdItem } from '#classes';
import { GoalDialog } from '#kit';

/** What floors to come give once. */
export default <GoalDialog title="登塔目标" list="listRwd" as={PracticeTowerRwdItem} />;
