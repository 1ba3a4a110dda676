import { FestDiscMBCell } from '#classes';
import { GoalDialog } from '#kit';

/** What so many throws bring. */
export default <GoalDialog title="抛绳礼" list="listItem" more="imglistTps" as={FestDiscMBCell} />;
