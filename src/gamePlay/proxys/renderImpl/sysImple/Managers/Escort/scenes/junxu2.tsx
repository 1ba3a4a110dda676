/*
 * Lays out the choice of a guild mate as escort, with a button below for leaving alone. Both
 * buttons are called btnChoose: the one with a name sits in each row and picks that mate, the one
 * with a var belongs to the dialog.
 */
import { EscortClanHelpBox } from '#classes';
import { Button, FullList, PlacedDialog, place, whole } from '#kit';
import { Face } from './_face';

const mate = (
  <EscortClanHelpBox width={578} height={124}>
    <picture skin="row" {...whole} />
    <Face />
    <label name="labName" {...place(136, 20, 190, 34)} size="name" bold />
    <label name="labJob" {...place(330, 24, 80, 28)} size="second" bold />
    <label name="labCP" {...place(136, 66, 260, 30)} size="second" tone="soft" />
    <Button name="btnChoose" kind="mist" small {...place(412, 26, 150, 72)} label="同行" />
  </EscortClanHelpBox>
);

/** Who of the guild comes along. */
export default (
  <PlacedDialog title="请人护送" width={690} height={960}>
    <FullList
      var="listSupportMe"
      {...place(56, 100, 578, 696)}
      gapY={10}
      cell={mate}
      empty="眼下没有同门能同行"
      ink="tea"
    />
    <Button var="btnChoose" x={235} y={818} label="独自出发" />
  </PlacedDialog>
);
