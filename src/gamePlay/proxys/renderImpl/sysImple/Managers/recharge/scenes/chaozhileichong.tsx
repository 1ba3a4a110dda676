import { SuperChargeBox } from '#classes';
import { GoalPage, GoalRow } from '#kit';

export default <GoalPage row={<GoalRow as={SuperChargeBox} />} />;
