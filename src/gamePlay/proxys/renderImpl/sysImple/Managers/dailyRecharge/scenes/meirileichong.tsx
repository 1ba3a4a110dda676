import { DailyRechargeCell } from '#classes';
import { Button, FullList, GiftItem, GoalCount, Page, RedDot, whole } from '#kit';

const gift = (
  <DailyRechargeCell width={678} height={144}>
    <picture skin="row" {...whole} />
    <richText name="desc" x={22} y={16} width={400} height={32} />
    <GoalCount x={300} y={16} />
    <list name="listItem" x={20} y={52} width={450} height={78} columns={5} gapX={10} cell={<GiftItem />} />
    <Button name="btnGet" kind="gold" small x={508} y={36} label="领取">
      <RedDot name="tip" />
    </Button>
    <label
      name="acted"
      x={508}
      y={36}
      width={150}
      height={72}
      size="name"
      tone="off"
      textAlign="center"
      text="已领取"
    />
  </DailyRechargeCell>
);

/** Gifts for what was paid today, in the first days of a server. */
export default (
  <Page gap={10}>
    <label var="labSum" height={30} tone="soft" />
    <FullList var="listGift" cell={gift} gapY={12} />
  </Page>
);
