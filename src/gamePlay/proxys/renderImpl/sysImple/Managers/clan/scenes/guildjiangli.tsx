import { ClanTaskRwdCell } from '#classes';
import { GoalDialog } from '#kit';

/** What each level of activity brings. */
export default <GoalDialog title="活跃奖励" list="listRwd" as={ClanTaskRwdCell} />;
