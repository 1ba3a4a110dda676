import { GoalPage } from '#kit';

/** Tasks in honour of a hero who arrives. */
export default <GoalPage />;
