import { AdventureRoundRewardCell } from '#classes';
import { GoalDialog } from '#kit';

/** What is given for so many rounds. */
export default <GoalDialog title="绕圈有礼" list="listRounds" more="imgTipNext" as={AdventureRoundRewardCell} />;
