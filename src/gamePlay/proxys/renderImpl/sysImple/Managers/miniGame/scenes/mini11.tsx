import { RiddleGiftCell } from '#classes';
import { GoalDialog } from '#kit';

/** What riddles bring besides. */
export default <GoalDialog title="谜礼" list="listRwds" more="imgTipNext" as={RiddleGiftCell} />;
