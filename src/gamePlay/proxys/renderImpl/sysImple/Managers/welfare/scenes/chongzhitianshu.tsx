import { WealLeapBox } from '#classes';
import { Banner, Button, FullList, Page, RedDot } from '#kit';
import { GiftRow } from './_giftRow';

const gift = (
  <GiftRow as={WealLeapBox} list="rwds" taken="hadGet">
    <richText name="desc" x={22} y={12} width={400} height={34} />
    <Button name="done" kind="gold" small right={24} y={36}>
      <RedDot name="tip" />
    </Button>
    <Button name="charge" kind="mist" small right={24} y={36} label="去充值" />
  </GiftRow>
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
