import { FRiftKillingRwdCell } from '#classes';
import { Button, ItemBox, PlacedDialog, Progress, place, whole } from '#kit';

const gift = (
  <box width={76} height={76}>
    <ItemBox name="ctn" side={76} />
  </box>
);

const target = (
  <FRiftKillingRwdCell width={580} height={186}>
    <picture skin="row" {...whole} />
    <label name="labDesc" {...place(22, 14, 536, 32)} bold />
    <list name="listRwds" cell={gift} columns={4} rows={1} gapX={10} {...place(22, 52, 340, 76)} />
    <Progress name="prog" skin="progress-gold" {...place(22, 144, 340, 24)} />
    <label name="labProg" {...place(376, 140, 180, 32)} bold textAlign="center" />
    <Button name="btnOper" kind="gold" small {...place(410, 56, 150, 72)} label="" />
  </FRiftKillingRwdCell>
);

/** What those who have been woken give. */
export default (
  <PlacedDialog width={700} height={1080} title="唤醒之礼">
    <list var="listRwds" cell={target} scroll="vertical" gapY={12} x={60} top={96} bottom={64} width={580} />
  </PlacedDialog>
);
