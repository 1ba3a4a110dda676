import { WealLeapBox } from '#classes';
import { Banner, Button, FullList, Page, RedDot, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';

const gift = (
  <WealLeapBox width={678} height={144}>
    <picture skin="row" {...whole} />
    <richText name="desc" x={22} y={12} width={400} height={34} />
    <list name="rwds" cell={rewardCell} columns={4} gapX={10} x={20} y={48} width={390} height={88} />
    <Button name="done" kind="gold" small right={24} y={36}>
      <RedDot name="tip" />
    </Button>
    <Button name="charge" kind="mist" small right={24} y={36} label="去充值" />
    <label
      name="hadGet"
      right={24}
      y={36}
      width={150}
      height={72}
      size="name"
      tone="off"
      textAlign="center"
      text="已领取"
    />
  </WealLeapBox>
);

/** Gifts for days with a payment. */
export default (
  <Page gap={14}>
    <Banner art="market" title="连日充值" words="掌柜记得每一个来过的日子。">
      <label var="labDays" x={28} y={136} width={350} height={32} size="name" bold tone="notice" />
    </Banner>
    <FullList var="listRwd" cell={gift} gapY={12} />
  </Page>
);
