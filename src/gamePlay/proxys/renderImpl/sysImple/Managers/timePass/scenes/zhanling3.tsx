import { CoinIcon, ZLTaskCell } from '#classes';
import { PassTask, TaskPass } from '#kit';

export default (
  <TaskPass
    dots={['imgTipRwd', 'imgTipDaily', 'imgTipWeekly']}
    task={<PassTask as={ZLTaskCell} got="imgGot" />}
    more={
      <picture var="imgPoint" skin="coin-jade" x={180} y={442} width={40} height={40}>
        <CoinIcon />
      </picture>
    }
  />
);
