import { PeachRwdItem } from '#classes';
import { GoalDialog } from '#kit';

/** What trees reached give once. */
export default <GoalDialog title="树礼" list="listRwds" more="imgTipNext" as={PeachRwdItem} />;
