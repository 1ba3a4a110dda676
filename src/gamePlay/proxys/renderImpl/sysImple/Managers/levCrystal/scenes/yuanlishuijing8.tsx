import { ClosesGaps } from '#classes';
import { Actions, Button, Dialog, ItemBox } from '#kit';
import itemCell from '#scenes/itemCell';

/** A hero leaves the crystal. */
export default (
  <Dialog title="取下英雄">
    <ClosesGaps />
    <label height={36} tone="soft" textAlign="center" text="取下后，英雄回到原来的等级" />
    <box width={470} height={170}>
      <ItemBox var="cardNow" side={120} x={50} />
      <label var="labLev0" x={30} y={130} width={160} height={36} bold textAlign="center" />
      <picture skin="arrow-up" x={211} y={36} width={48} height={48} rotation={90} anchorX={0.5} anchorY={0.5} />
      <ItemBox var="cardOwn" side={120} x={300} />
      <label var="labLev1" x={280} y={130} width={160} height={36} bold textAlign="center" />
    </box>
    <richText var="htmlCD" height={34} textAlign="center" />
    <label var="labLeaving" height={36} tone="soft" textAlign="center" />
    <box var="boxBack" width={470} height={166}>
      <label left={0} right={0} height={36} tone="soft" textAlign="center" text="原来的等级和星级用不上的会退回" />
      <list
        var="listBack"
        cell={itemCell}
        centred
        left={0}
        right={0}
        y={46}
        height={120}
        scroll="horizontal"
        gapX={12}
      />
    </box>
    <Actions>
      <Button var="btnCancel" kind="neutral" label="取消" />
      <Button var="btnDone" label="取下" />
    </Actions>
  </Dialog>
);
