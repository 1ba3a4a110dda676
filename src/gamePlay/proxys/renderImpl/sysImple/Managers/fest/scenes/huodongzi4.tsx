import { FestSummonCell } from '#classes';
import { PlacedDialog, place } from '#kit';
import { Gift } from './_gift';

const goal = (
  <Gift as={FestSummonCell} items="listItem" dot="imgTip">
    <box name="boxReq" {...place(18, 22, 130, 84)}>
      <label name="labReqTitle" {...place(0, 4, 130, 34)} size="name" bold textAlign="center" />
      <label name="labReqNum" {...place(0, 44, 130, 32)} bold tone="notice" textAlign="center" />
    </box>
  </Gift>
);

/** All gifts for ringing the bell at a festival. */
export default (
  <PlacedDialog title="鸣钟节礼" width={640} height={900}>
    <list var="lisgRwd" {...place(56, 96, 528, 730)} gapY={10} scroll="vertical" cell={goal} />
    <picture var="imgTipDown" skin="arrow-down" centerX={0} bottom={34} visible={false} />
  </PlacedDialog>
);
