import { CoinIcon, EditorImg, XQLotteryConvertBox } from '#classes';
import { Button, ItemBox, PlacedDialog, place, whole } from '#kit';

const exchange = (
  <XQLotteryConvertBox width={568} height={196}>
    <picture skin="card" {...whole} />
    <richText name="labDesc" {...place(24, 12, 520, 30)} size="second" />
    <box name="optionaItem" {...place(24, 64, 100, 100)} mouseEnabled mouseThrough={false}>
      <picture skin="cell-empty" {...whole} />
      <ItemBox name="ctn" side={100} mouseEnabled={false} />
      <picture name="add" skin="btn-plus" {...place(24, 24, 52, 52)} />
      <label name="change" {...place(0, 102, 100, 26)} size="note" tone="soft" textAlign="center" text="任选一件" />
    </box>
    <label {...place(126, 94, 30, 40)} size="head" bold textAlign="center" text="+" />
    <ItemBox name="fixedRwd" side={100} x={158} y={64} />
    <label {...place(262, 94, 42, 40)} size="head" bold textAlign="center" text="→" />
    <ItemBox name="rwd" side={100} x={308} y={64} />
    <Button name="btnBuy" kind="neutral" small x={420} y={78} width={130} label="兑换" />
  </XQLotteryConvertBox>
);

/** Fairy artifacts for others. */
export default (
  <PlacedDialog title="换仙器" width={680} height={1076}>
    <box var="boxCost" {...place(240, 92, 200, 44)} ground="ink" mouseEnabled>
      <picture skin="pill" {...whole} />
      <EditorImg var="imgIcon" {...place(8, 4, 36, 36)}>
        <CoinIcon />
      </EditorImg>
      <label var="labCnt" {...place(54, 7, 130, 30)} bold />
    </box>
    <list var="listCusGoods" {...place(56, 148, 568, 856)} gapY={12} scroll="vertical" cell={exchange} />
  </PlacedDialog>
);
