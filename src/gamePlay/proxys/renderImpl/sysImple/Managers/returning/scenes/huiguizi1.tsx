import { TaskPassRow, ZLTaskCell } from '#classes';
import { PassStep, PassTask, TaskPass } from '#kit';

/** The pass of somebody who has come back. */
export default (
  <TaskPass
    title="归来战令"
    dots={['imgTipRwd', 'imgTipDaily', 'imgTipWeekly']}
    task={<PassTask as={ZLTaskCell} got="imgGot" />}
    step={<PassStep as={TaskPassRow} dot="imgDot" />}
  />
);
