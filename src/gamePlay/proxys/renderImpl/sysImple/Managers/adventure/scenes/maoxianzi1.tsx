import { Button, PlacedDialog, place } from '#kit';
import rewardCell from '#scenes/rewardCell';

/** A chest on the way. */
export default (
  <PlacedDialog width={640} height={800} title="路边宝箱">
    <label {...place(60, 94, 520, 34)} tone="soft" textAlign="center" text="打开后，随机得到其中一样" />
    <box var="boxChest" {...place(170, 140, 300, 300)} mouseEnabled>
      <picture skin="icon/large_chest_673600.webp" {...place(40, 40, 220, 220)} />
      <box var="boxEffect" {...place(50, 60, 200, 200)} mouseThrough />
    </box>
    <list var="listReward" {...place(104, 478, 432, 96)} gapX={20} scroll="horizontal" cell={rewardCell} />
    <picture var="arrowLeft" skin="arrow-down" {...place(98, 508, 36, 36)} rotation={90} visible={false} />
    <picture var="arrowRight" skin="arrow-down" {...place(542, 544, 36, 36)} rotation={-90} visible={false} />
    <Button var="btnOpen" {...place(210, 640, 220, 80)} label="打开" />
  </PlacedDialog>
);
