import { ModelBox } from '#classes';
import { Button, PlacedDialog, place } from '#kit';
import rewardCell from '#scenes/rewardCell';

/** A beast bars the way. */
export default (
  <PlacedDialog width={660} height={760} title="异兽">
    <picture skin="shadow" {...place(210, 318, 240, 40)} />
    <box var="boxModel" x={330} y={340} width={1} height={1} mouseEnabled={false}>
      <ModelBox flip />
    </box>
    <label var="labDesc" {...place(70, 366, 520, 70)} size="name" bold wrap textAlign="center" />
    <hBox centerX={0} y={440} height={34} space={8}>
      <label height={34} tone="soft" text="战力" />
      <label var="labPower" height={34} bold tone="notice" />
    </hBox>
    <label var="labNeed" {...place(70, 476, 520, 34)} bold tone="lack" textAlign="center" />
    <list
      var="listRwd"
      cell={rewardCell}
      columns={4}
      rows={1}
      centred
      gapX={14}
      centerX={0}
      y={524}
      width={394}
      height={88}
    />
    <Button var="btnFight" label="布阵迎战" {...place(220, 640, 220, 80)} />
  </PlacedDialog>
);
