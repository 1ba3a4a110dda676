/*
 * Lays out the hero pass with its dots and task cells.
 */
import { CardRewardTaskCell } from '#classes';
import { PassTask, TaskPass } from '#kit';

export default (
  <TaskPass
    dots={['imgTipRwd', 'imgTipDaily', 'imgTipWeekly']}
    task={<PassTask as={CardRewardTaskCell} got="acted" />}
  />
);
