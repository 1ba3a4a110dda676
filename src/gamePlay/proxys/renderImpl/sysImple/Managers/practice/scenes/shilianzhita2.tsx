/*
 * Lays out the dialog with the records of a floor: a list of three rows, and a share box that
 * stays hidden until it is asked for. Parts of a row carry a name, by which the class of the cell
 * finds them, while those of the dialog carry a var.
 */
import { PracticeTowerVideoItem, ShareTargetCell } from '#classes';
import { Button, Dialog, place, whole } from '#kit';

/**
 * Some parts share a place because a record fills only one of them: labOwn or imgState, labName or
 * labNoOne, boxNobody or the head. Three rows of 130 with two gaps of 12 make the list's height of
 * 414.
 */
const video = (
  <PracticeTowerVideoItem width={520} height={130}>
    <picture skin="row" {...whole} />
    <box name="boxNobody" {...place(16, 12, 106, 106)} alpha={0.6}>
      <picture skin="unknown" {...place(10, 10, 86, 86)} />
      <picture skin="avatar-frame" {...whole} />
    </box>
    <picture name="imgHead" {...place(26, 22, 86, 86)} />
    <picture name="imgHeadBG" skin="avatar-frame" {...place(16, 12, 106, 106)} />
    <picture name="imgState" {...place(134, 12, 128, 40)} />
    <label name="labOwn" {...place(138, 11, 200, 42)} size="head" brush text="我的" />
    <label name="labName" {...place(138, 52, 200, 30)} bold />
    <label name="labState" {...place(138, 86, 200, 28)} size="second" tone="soft" />
    <label name="labNoOne" {...place(138, 52, 300, 30)} tone="off" />
    <Button name="btnLook" kind="mist" small {...place(352, 8, 150, 56)} label="回放" />
    <Button name="btnShare" kind="neutral" small {...place(352, 66, 150, 56)} label="分享" />
  </PracticeTowerVideoItem>
);

/**
 * The height of 72 also counts for the share box, which grows by it with each target.
 */
const target = (
  <ShareTargetCell width={190} height={72}>
    <Button name="btnTo" kind="neutral" small {...place(0, 4, 190, 64)} />
  </ShareTargetCell>
);

/** Battles for a floor that are worth a look. */
export default (
  <Dialog title="登塔录像">
    <list var="listView" cell={video} rows={3} gapY={12} width={520} height={414} />
    <Button free var="btnClose" skin="btn-close" right={-6} top={20} />
    <box free var="boxShare" {...place(390, 330, 230, 300)} mouseEnabled visible={false}>
      <picture var="imgBG" skin="card" {...whole} />
      <list var="listShare" cell={target} scroll="vertical" x={20} top={20} bottom={20} width={190} />
    </box>
  </Dialog>
);
