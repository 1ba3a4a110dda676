/*
 * Lays out the list of convoys on the road, with a line of text for when there are none. Its list
 * shares the var listSupportMe with the dialog for choosing a guild mate, but its rows are
 * convoys.
 */
import { EscortMenuCell } from '#classes';
import { Button, FullList, PlacedDialog, place, whole } from '#kit';
import { Face } from './_face';

/**
 * One convoy with its owner, helper and time. Six rows and their gaps take 842 of 900, so a
 * seventh shows only its top 48.
 */
const convoy = (
  <EscortMenuCell width={610} height={132}>
    <picture skin="row" {...whole} />
    <Face />
    <label name="labName" {...place(134, 12, 190, 34)} size="name" bold />
    <label name="labVIPLev" {...place(326, 14, 60, 30)} size="second" bold tone="gilt" />
    <label {...place(134, 50, 44, 28)} size="second" tone="soft" text="护送" />
    <label name="labAssistName" {...place(180, 50, 206, 28)} size="second" />
    <label name="labTime" {...place(134, 86, 200, 30)} bold tone="notice" />
    <picture name="imgPz" {...place(392, 28, 54, 72)} />
    <Button name="btnChoose" kind="mist" small {...place(452, 30, 146, 72)} label="去看看" />
  </EscortMenuCell>
);

/** All convoys that somebody could lie in wait for. */
export default (
  <PlacedDialog title="路上的商队" width={720} height={1080}>
    <FullList
      var="listSupportMe"
      {...place(55, 100, 610, 900)}
      gapY={10}
      cell={convoy}
      empty="路上空荡荡的，只有雾"
      ink="cat"
    />
    <picture var="imgArrow" skin="arrow-down" {...place(342, 996, 36, 36)} visible={false} mouseEnabled={false} />
  </PlacedDialog>
);
