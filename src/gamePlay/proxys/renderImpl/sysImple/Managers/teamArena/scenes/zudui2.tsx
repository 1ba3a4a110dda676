/*
 * Lays out the dialog of past matches: a list whose rows set one side's portraits against the
 * other's, with the result between them and the time and a button below. The portrait cell is
 * built once and serves both lists of a row, so a change to it shows on either side.
 */
import { TeamArenaRecordCell, TeamArenaRecordPlayerBox } from '#classes';
import { Actions, Button, Dialog, FullList } from '#kit';

const player = (
  <TeamArenaRecordPlayerBox width={62} height={62}>
    <picture name="head1" x={7} y={7} width={48} height={48} />
    <picture name="border1" skin="avatar-frame" width={62} height={62} />
    <label name="lev1" right={0} bottom={0} height={20} size="note" ground="ink" outline="dark" textAlign="right" />
    <picture name="res1" x={-4} y={-4} width={30} height={30} />
  </TeamArenaRecordPlayerBox>
);
/**
 * Three portraits of 62 with two gaps of 3 fill a side exactly: 3 × 62 + 2 × 3 = 192. Whoever
 * widens the portrait must widen both lists.
 */
const record = (
  <TeamArenaRecordCell width={470} height={132}>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    <list name="listLeft" x={14} y={12} width={192} height={62} columns={3} gapX={3} cell={player} />
    <picture name="result" x={212} y={20} width={46} height={46} />
    <list name="listRight" x={264} y={12} width={192} height={62} columns={3} gapX={3} cell={player} />
    <label name="time" x={16} y={92} width={200} height={26} size="note" tone="soft" />
    <Button name="detail" kind="mist" small x={346} y={76} width={110} height={50} label="详情" />
  </TeamArenaRecordCell>
);

export default (
  <Dialog title="战报" height={940}>
    <FullList var="listRecs" cell={record} gapY={10} empty="还没有并肩登过台" ink="cat" />
    <picture free var="imgArrow" skin="arrow-down" centerX={0} bottom={150} visible={false} />
    <Actions>
      <Button var="btnClose" kind="neutral" label="关闭" />
    </Actions>
  </Dialog>
);
