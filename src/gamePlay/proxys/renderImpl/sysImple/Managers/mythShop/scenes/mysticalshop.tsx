/*
 * Lays out the peddler's panel: a banner with his figure, his speech bubble and the refresh
 * counters, then the goods in three columns, then the buttons. The nodes with a `var` are what the
 * panel's code reaches by name.
 */
import { MythShopCell, RoleBox } from '#classes';
import { Banner, Button, FullList, Page, Row, ShopWare } from '#kit';

/**
 * The bubble is anchored at its middle, so it grows and mirrors in place, and the label is its
 * sibling, so the words aren't mirrored with it. Both refresh buttons share one spot, so just one
 * should be visible at a time.
 */
export default (
  <Page gap={14}>
    <Banner art="stand" title="奇货摊" words="路过的都是缘，错过的都是价。">
      <box var="imgModel" x={568} y={200} width={10} height={10}>
        <RoleBox _modelID={101450} />
      </box>
      <picture var="imgWords" skin="bubble" x={322} y={14} width={206} height={104} anchorX={0.5} anchorY={0.5} />
      <label
        var="labWords"
        x={332}
        y={24}
        width={186}
        height={56}
        size="second"
        wrap
        ground="paper"
        textAlign="center"
        text="这批货一换走，就寻不回来了。"
      />
      <hBox x={28} y={116} height={28} space={8}>
        <label var="labNext" size="second" tone="soft" text="下次免费" />
        <label var="labCD4Chance" size="name" bold tone="notice" text="00:00:00" />
      </hBox>
      <hBox var="boxPaid" x={28} y={152} height={28} space={8}>
        <label size="second" tone="soft" text="付费刷新" />
        <label var="labPayChance" size="second" bold />
      </hBox>
    </Banner>
    <FullList var="listGoods" cell={<ShopWare as={MythShopCell} />} columns={3} />
    <Row justify="center" gap={30} height={84}>
      <box width={260} height={80}>
        <Button var="btnRefresh" kind="neutral" x={0} y={0} width={260} label="免费刷新" />
        <Button var="btnRefreshByYB" kind="neutral" x={0} y={0} width={260} label="刷新" visible={false} />
      </box>
      <Button var="btnBuyAll" width={260} label="灵贝一键购买" />
    </Row>
  </Page>
);
