import { Dialog } from '#kit';
import itemCell from '#scenes/itemCell';

export default (
  <Dialog title="奖励预览">
    <list var="listReward" cell={itemCell} columns={4} rows={2} scroll="vertical" />
  </Dialog>
);
