import { Dialog, Fact } from '#kit';

/** The score of a level. */
export default (
  <Dialog title="过关">
    <Fact label="击败" value="killValue" width={400} />
    <Fact label="用时" value="useTimeValue" width={400} />
    <Fact label="得分" value="scoreValue" width={400} />
  </Dialog>
);
