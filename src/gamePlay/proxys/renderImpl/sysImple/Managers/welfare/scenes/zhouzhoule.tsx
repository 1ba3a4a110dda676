import { HappyWeekBox } from '#classes';
import { Banner, GoalGrid, Page, PriceButton } from '#kit';
import rewardCell from '#scenes/rewardCell';

/** Seven days of gifts after a purchase. */
export default (
  <Page gap={14}>
    <Banner art="lanterns" title="周周乐" words="买一份，礼物来七天。">
      <list var="listOnce" cell={rewardCell} columns={2} gapX={10} x={28} y={110} width={190} height={88} />
      <PriceButton var="btnBuy" small x={232} y={122} label="" />
    </Banner>
    <GoalGrid var="listDays" as={HappyWeekBox} />
  </Page>
);
