import { GrowthStageCell } from '#classes';
import { Button, PriceButton, RedDot, whole } from '#kit';
import { GrowthPage } from '#scenes/_growthPage';
import rewardCell from '#scenes/rewardCell';

const stage = (
  <GrowthStageCell width={678} height={236}>
    <picture skin="card" {...whole} />
    <label name="desc" x={24} y={14} width={440} height={34} size="name" bold />
    <label name="labLeft" right={24} y={16} width={180} height={30} size="second" tone="soft" textAlign="right" />
    <list name="listFree" x={24} y={56} width={190} height={88} columns={2} gapX={10} cell={rewardCell} />
    <label bgColor="#D5C49C" x={232} y={56} width={2} height={160} text="" />
    <list name="listCost" x={252} y={56} width={400} height={88} columns={4} gapX={10} cell={rewardCell} />
    <Button name="btnFree" kind="gold" small x={44} y={154} width={150} label="" />
    <RedDot name="tipFree" right={480} top={148} />
    <PriceButton name="btnCost" small x={500} y={154} width={150} label="" />
    <RedDot quiet name="tipCost" right={22} top={148} />
  </GrowthStageCell>
);

/** Gifts for heroes on their way up. */
export default <GrowthPage title="名将之路" name="heroStar" star="star" list="listItem" stage={stage} />;
