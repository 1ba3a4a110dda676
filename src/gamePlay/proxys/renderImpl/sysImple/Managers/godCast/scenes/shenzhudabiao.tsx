import { RwdCell } from '#classes';
import { GoalDialog } from '#kit';

/** What the stars of a week give. */
export default <GoalDialog title="星礼" list="listInfo" as={RwdCell} />;
