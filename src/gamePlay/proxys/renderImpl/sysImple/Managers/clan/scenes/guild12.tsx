/*
 * Lays out the guild treasury that ClanTreasuryManager fills: a few log lines on top, tabs, the
 * stock in three columns, and the player's merit beside the puts left today.
 */
import { ClanTreasuryItemCell } from '#classes';
import { Button, Card, Column, FullList, FullPanel, Row, ShopWare, SubTabs } from '#kit';

const record = (
  <box width={470} height={28}>
    <richText name="desc" x={0} y={0} width={470} height={26} size="second" />
  </box>
);

/**
 * The manager picks its filter by tab index, so the order here is binding: 0 props, 1 equipment, 2
 * fragments.
 */
export default (
  <FullPanel title="宗门宝库" coins={[]}>
    <Card>
      <Row gap={12}>
        <Column grow gap={2}>
          <list var="listRec" cell={record} rows={4} gapY={2} width={470} />
        </Column>
        <Button var="btnLog" kind="mist" small width={130} label="账册" />
      </Row>
    </Card>
    <Row gap={10}>
      <SubTabs var="tabBagType" items={['道具', '装备', '碎片']} />
    </Row>
    <FullList
      empty="架子上是空的"
      emptyVar="imgNil"
      var="listGoods"
      cell={<ShopWare as={ClanTreasuryItemCell} />}
      columns={3}
    />
    <Row gap={16} height={80}>
      <label width={90} tone="soft" text="宗门功勋" />
      <label var="labNum" width={110} size="name" bold tone="notice" />
      <label var="labTreasuryGive" grow tone="soft" textAlign="right" />
      <Button var="btnGive" width={200} label="存入" />
    </Row>
  </FullPanel>
);
