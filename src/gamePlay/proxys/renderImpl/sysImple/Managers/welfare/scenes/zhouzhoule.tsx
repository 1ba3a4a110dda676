import { HappyWeekBox } from '#classes';
import { Banner, Button, FullList, Page, PriceButton } from '#kit';
import rewardCell from '#scenes/rewardCell';
import { GiftRow } from './_giftRow';

const day = (
  <GiftRow as={HappyWeekBox} list="listItem" taken="imgGot">
    <richText name="title" x={22} y={12} width={400} height={34} />
    <Button name="btnGet" kind="gold" small right={24} y={36} />
  </GiftRow>
);

/** Seven days of gifts after a purchase. */
export default (
  <Page gap={14}>
    <Banner art="lanterns" title="周周乐" words="买一份，礼物来七天。">
      <list var="listOnce" cell={rewardCell} columns={2} gapX={10} x={28} y={110} width={190} height={88} />
      <PriceButton var="btnBuy" small x={232} y={122} label="" />
    </Banner>
    <FullList var="listDays" cell={day} gapY={12} />
  </Page>
);
