/*
 * Lays out the dialog as a list within a list: each cell of the scrolling outer list is a round,
 * whose own list shows its prizes in three columns.
 */
import { OptionFanPaiBox, OptionFanPaiBoxGrid } from '#classes';
import { Button, PlacedDialog, place, whole } from '#kit';

/**
 * The hit area is relative to the check box at 10, 112, so -10, -112 reaches back to the corner
 * and a tap anywhere on the 150 by 170 cell counts.
 */
const prize = (
  <OptionFanPaiBoxGrid width={150} height={170}>
    <box name="imgIcon" {...place(25, 0, 100, 100)} />
    <picture name="imgLock" skin="lock" {...place(51, 26, 48, 48)} visible={false} />
    <checkBox name="check" skin="check" {...place(10, 112, 48, 48)} hitArea={[-10, -112, 150, 170]} />
    <label name="labLoop" {...place(64, 118, 80, 36)} bold />
  </OptionFanPaiBoxGrid>
);

/**
 * Three prizes and two gaps take 474 of the 480.
 */
const round = (
  <OptionFanPaiBox width={520} height={236}>
    <picture skin="card" {...whole} />
    <label name="labLoop" {...place(24, 12, 400, 36)} size="name" bold />
    <list name="listItem" {...place(20, 56, 480, 170)} columns={3} gapX={12} cell={prize} />
  </OptionFanPaiBox>
);

/** Chooses the great prize of a round. */
export default (
  <PlacedDialog title="选择大奖" width={640} height={960}>
    <list var="lisgRwd" {...place(60, 96, 520, 700)} gapY={12} scroll="vertical" cell={round} />
    <picture var="imgTipDown" skin="arrow-down" {...place(302, 784, 36, 36)} />
    <Button var="btnCancel" kind="neutral" {...place(70, 824, 230, 80)} label="取消" />
    <Button var="btnSure" {...place(340, 824, 230, 80)} label="选定" />
  </PlacedDialog>
);
