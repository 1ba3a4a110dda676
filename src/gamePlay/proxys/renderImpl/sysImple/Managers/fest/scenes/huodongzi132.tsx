import { FestDiscMBCell } from '#classes';
import { PlacedDialog, place } from '#kit';
import { Gift } from './_gift';

const goal = (
  <Gift as={FestDiscMBCell} items="listItems" dot="imgTipRwd">
    <label name="labName" {...place(18, 26, 130, 34)} size="name" bold textAlign="center" />
    <label name="labPro" {...place(18, 66, 130, 32)} bold tone="notice" textAlign="center" />
  </Gift>
);

/** What so many throws bring. */
export default (
  <PlacedDialog title="抛绳礼" width={640} height={900}>
    <list var="listItem" {...place(56, 96, 528, 730)} gapY={10} scroll="vertical" cell={goal} />
    <picture var="imglistTps" skin="arrow-down" centerX={0} bottom={34} visible={false} />
  </PlacedDialog>
);
