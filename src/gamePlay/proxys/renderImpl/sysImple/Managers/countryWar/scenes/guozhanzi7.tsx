import { TargetBox } from '#classes';
import { Button, FullList, PlacedDialog, place, whole } from '#kit';

const target = (
  <TargetBox width={590} height={124}>
    <picture skin="row" {...whole} />
    <picture name="imgPort" {...place(24, 22, 80, 80)} />
    <picture name="imgBorder" skin="avatar-frame" {...place(14, 12, 100, 100)} />
    <label name="labName" {...place(132, 24, 270, 36)} bold />
    <label name="labLev" {...place(132, 70, 100, 32)} size="second" tone="soft" />
    <label name="labCP" {...place(240, 68, 160, 34)} bold tone="notice" />
    <Button name="btnPM" kind="mist" small {...place(420, 32, 150, 60)} label="挑战" />
  </TargetBox>
);

/** Whom to challenge in a city. */
export default (
  <PlacedDialog width={710} height={960} title="城头">
    <box flow="column" {...place(60, 100, 590, 780)}>
      <FullList var="listTarget" cell={target} gapY={10} empty="城头没有人" ink="tea" />
    </box>
  </PlacedDialog>
);
