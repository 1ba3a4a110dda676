import { RandShopCell } from '#classes';
import { Column, FullList, PaidButton, Row, ShopWare } from '#kit';

/** Its times, the button that fills it anew, and its slots. */
export const RandShop = () => (
  <Column grow gap={14}>
    <Row height={72} gap={14}>
      <Column grow gap={2}>
        <label var="labTime" height={28} size="second" bold tone="notice" />
        <label var="labFree" height={24} size="note" tone="soft" />
      </Column>
      <label var="labTimes" width={160} size="note" tone="soft" textAlign="right" />
      <PaidButton var="btnRefresh" icon="imgRefresh" words="labRefresh" width={200} />
    </Row>
    <FullList var="listItem" cell={<ShopWare as={RandShopCell} />} columns={3} empty="货还在路上" />
  </Column>
);
