import { FruitMachineBox } from '#classes';
import { PlacedDialog, place, whole } from '#kit';

const row = (
  <FruitMachineBox width={520} height={104}>
    <picture skin="row" {...whole} />
    <label {...place(26, 34, 60, 36)} tone="soft" text="在位" />
    <label name="num" {...place(78, 26, 66, 48)} size="head" bold tone="notice" textAlign="center" />
    <label name="unit" {...place(148, 34, 100, 36)} tone="soft" />
    <box name="ctn" {...place(310, 10, 84, 84)} />
    <box name="ctn1" {...place(412, 10, 84, 84)} />
  </FruitMachineBox>
);

/** What the seat at the sluice gives. */
export default (
  <PlacedDialog title="主位犒赏" width={640} height={880}>
    <label
      {...place(60, 92, 520, 60)}
      size="second"
      tone="soft"
      wrap
      text="磨出大奖的人坐上主位，直到下一位来，最多坐30分钟。坐得越久，离座时随信送来的越好。"
    />
    <list var="listRwd" {...place(60, 164, 520, 650)} gapY={10} scroll="vertical" cell={row} />
  </PlacedDialog>
);
