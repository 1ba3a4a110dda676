/*
 * Lays out the dialog on a single convoy: its owner on top, then the line-up, the helper, the loot
 * and the button to rob it. The fields hold no values of their own and are filled from outside by
 * var. labCP and labCp differ only in case: the first is the owner's power in box1, the second a
 * hidden label in box2, in the same place as labAssistCp.
 */
import { EscortDetaiCardBox } from '#classes';
import { ArrayMark, Button, Caption, ItemBox, PlacedDialog, place, Stakes, whole } from '#kit';

/**
 * A slot of the line-up; the item box is as large as the cell. Six of them with gaps of 12 take
 * 576 of the list's 578, so neither can grow.
 */
const hero = (
  <EscortDetaiCardBox width={86} height={86}>
    <ItemBox name="ctn" side={86} />
  </EscortDetaiCardBox>
);

/** Somebody's convoy from near by: who guards it, and what a robbery takes. */
export default (
  <PlacedDialog title="路遇商队" width={690} height={790}>
    <box var="box1" {...place(56, 96, 578, 128)}>
      <picture skin="row" {...whole} />
      <picture var="imgIcon" {...place(25, 21, 86, 86)} />
      <picture var="imgPortBorder" skin="avatar-frame" {...place(14, 10, 108, 108)} />
      <Caption var="labLev" {...place(24, 84, 84, 26)} size="second" textAlign="right" />
      <label var="labName" {...place(140, 14, 250, 34)} size="name" bold />
      <label var="labVIPLev" {...place(396, 16, 80, 30)} size="second" bold tone="gilt" />
      <label var="labClan" {...place(140, 50, 320, 28)} size="second" tone="soft" />
      <label {...place(140, 82, 56, 30)} size="second" tone="soft" text="战力" />
      <label var="labCP" {...place(196, 80, 250, 32)} bold tone="notice" />
      <ArrayMark var="boxZhenfa1" side={72} x={488} y={28} />
    </box>
    <list var="listCard" {...place(56, 240, 578, 86)} columns={6} rows={1} gapX={12} cell={hero} />
    <box var="box2" {...place(56, 346, 578, 76)}>
      <picture skin="card" {...whole} />
      <label var="labAssistName" {...place(22, 22, 300, 32)} bold />
      <label var="labAssistCp" {...place(322, 22, 234, 32)} tone="notice" textAlign="right" />
      <label var="labCp" {...place(322, 22, 234, 32)} visible={false} />
    </box>
    <label var="labTitle" {...place(56, 446, 578, 34)} size="name" bold textAlign="center" text="拦下它能得到" />
    <Stakes var="listItem" side={96} count={2} x={244} y={490} />
    <label var="labTip" {...place(56, 606, 578, 30)} size="second" tone="soft" textAlign="center" />
    <Button var="btnCha" x={235} y={648} label="拦截" />
  </PlacedDialog>
);
