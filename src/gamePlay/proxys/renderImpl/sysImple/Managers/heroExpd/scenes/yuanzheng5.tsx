import { Button, PlacedDialog, place } from '#kit';
import { wayGoods } from '#scenes/_wayGoods';

/** A shop on the way. */
export default (
  <PlacedDialog width={700} height={800} title="路边小铺">
    <hBox centerX={0} y={88} height={40} space={6}>
      <label height={36} tone="soft" text="远行印" />
      <label var="labPoints" height={36} size="name" bold tone="notice" />
    </hBox>
    <list var="listGoods" cell={wayGoods} columns={2} rows={2} gapX={14} gapY={14} {...place(63, 142, 574, 474)} />
    <Button var="btnGoto" {...place(240, 660, 220, 80)} label="走过去" />
    <Button var="btnOper" kind="neutral" {...place(240, 660, 220, 80)} label="逛完了" />
  </PlacedDialog>
);
