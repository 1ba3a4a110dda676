/*
 * Uses the shared betting dialog as it is, without changes.
 */
import { QuizDialog } from '#kit';

export default <QuizDialog />;
