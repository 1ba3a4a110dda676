import { GoalPage } from '#kit';

export default <GoalPage />;
