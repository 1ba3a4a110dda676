/*
 * Builds a pass scene from the shared kit, handing it the names of three dots, the cells for tasks
 * and steps, and a coin picture.
 */
import { CoinIcon, TaskPassRow, ZLTaskCell } from '#classes';
import { PassStep, PassTask, TaskPass } from '#kit';

export default (
  <TaskPass
    dots={['imgTipRwd', 'imgTipDaily', 'imgTipWeekly']}
    task={<PassTask as={ZLTaskCell} got="imgGot" />}
    step={<PassStep as={TaskPassRow} dot="imgDot" />}
    more={
      <picture var="imgPoint" skin="coin-jade" x={132} y={450} width={30} height={30}>
        <CoinIcon />
      </picture>
    }
  />
);
