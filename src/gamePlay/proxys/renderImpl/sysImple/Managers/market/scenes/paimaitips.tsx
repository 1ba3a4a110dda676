import { CoinIcon, MarketLogBox } from '#classes';
import { Actions, Button, Column, Dialog, FullList } from '#kit';

const row = (
  <MarketLogBox width={470} height={76}>
    <label name="shop" x={0} y={6} width={270} height={30} bold />
    <label name="name" x={0} y={38} width={270} height={26} size="second" tone="soft" text="无人出价" />
    <picture name="imgCoin" skin="coin-jade" x={290} y={6} width={28} height={28}>
      <CoinIcon _tip={false} />
    </picture>
    <label name="price" x={322} y={6} width={148} height={30} bold tone="notice" />
    <label name="tips" x={290} y={8} width={180} height={26} size="second" tone="off" text="流拍" />
    <label name="time" x={290} y={38} width={180} height={26} size="note" tone="soft" />
    <label bgColor="#E3D3A4" x={0} y={72} width={470} height={2} />
  </MarketLogBox>
);

export default (
  <Dialog title="成交簿">
    <Column width={470} height={480}>
      <FullList var="listLog" cell={row} empty="还没有成交" ink="cat" />
    </Column>
    <Actions>
      <Button var="btnClose" kind="neutral" label="返回" />
    </Actions>
  </Dialog>
);
