import { CardArriveItem } from '#classes';
import { Button, GiftItem, GoalCount, GoalPage, RedDot, whole } from '#kit';

const task = (
  <CardArriveItem width={678} height={144}>
    <picture skin="row" {...whole} />
    <richText name="desc" x={22} y={16} width={400} height={34} />
    <GoalCount x={300} y={16} />
    <list name="rwd" x={20} y={52} width={450} height={78} columns={5} gapX={10} cell={<GiftItem />} />
    <Button name="go" kind="mist" small x={508} y={36} label="前往" />
    <Button name="get" kind="gold" small x={508} y={36} label="领取">
      <RedDot name="tip" />
    </Button>
    <label name="got" x={508} y={36} width={150} height={72} size="name" tone="off" textAlign="center" text="已领取" />
  </CardArriveItem>
);

/** Tasks in honour of a hero who arrives. */
export default <GoalPage row={task} />;
