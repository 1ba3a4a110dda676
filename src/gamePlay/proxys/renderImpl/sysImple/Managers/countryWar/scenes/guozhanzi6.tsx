import { CountryTaskBox } from '#classes';
import { GoalDialog } from '#kit';

/** What the war asks of each player. */
export default <GoalDialog title="军令" list="listTask" more="imgNext" as={CountryTaskBox} />;
