import { Actions, Button, Dialog, ItemBox } from '#kit';

/** A hero leaves the crystal. */
export default (
  <Dialog title="取下英雄">
    <label height={36} tone="soft" textAlign="center" text="取下后，英雄回到原来的等级" />
    <label height={36} tone="soft" textAlign="center" text="只有现在才用得上的装备和灵丹等会退回" />
    <box width={470} height={170}>
      <ItemBox var="cardNow" side={120} x={50} />
      <label var="labLev0" x={30} y={130} width={160} height={36} bold textAlign="center" />
      <picture skin="arrow-up" x={211} y={36} width={48} height={48} rotation={90} anchorX={0.5} anchorY={0.5} />
      <ItemBox var="cardOwn" side={120} x={300} />
      <label var="labLev1" x={280} y={130} width={160} height={36} bold textAlign="center" />
    </box>
    <richText var="htmlCD" height={34} textAlign="center" />
    <Actions>
      <Button var="btnCancel" kind="neutral" label="取消" />
      <Button var="btnDone" label="取下" />
    </Actions>
  </Dialog>
);
