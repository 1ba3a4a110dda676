import { RankRwdBox_rankEvents } from '#classes';
import { GoalDialog } from '#kit';

/** What is given for reaching values. */
export default <GoalDialog title="达标奖励" list="listRwd" as={RankRwdBox_rankEvents} />;
