import { HappyWeekBox } from '#classes';
import { Banner, Button, FullList, Page, PriceButton, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';

const day = (
  <HappyWeekBox width={678} height={144}>
    <picture skin="row" {...whole} />
    <richText name="title" x={22} y={12} width={400} height={34} />
    <list name="listItem" cell={rewardCell} columns={4} gapX={10} x={20} y={48} width={390} height={88} />
    <Button name="btnGet" kind="gold" small right={24} y={36} />
    <label
      name="imgGot"
      right={24}
      y={36}
      width={150}
      height={72}
      size="name"
      tone="off"
      textAlign="center"
      text="已领取"
    />
  </HappyWeekBox>
);

/** Seven days of gifts after a purchase. */
export default (
  <Page gap={14}>
    <Banner art="lanterns" title="周周乐" words="一份买七天，七天过完再来一份。">
      <list var="listOnce" cell={rewardCell} columns={2} gapX={10} x={28} y={110} width={190} height={88} />
      <PriceButton var="btnBuy" small x={232} y={122} label="" />
    </Banner>
    <FullList var="listDays" cell={day} gapY={12} />
  </Page>
);
