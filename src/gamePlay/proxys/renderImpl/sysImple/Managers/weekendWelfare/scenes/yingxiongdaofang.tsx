import { CardArriveItem, GoalProgressComp, IconBox } from '#classes';
import { Button, GoalPage, ItemBox, RedDot, whole } from '#kit';

const SIDE = 78;
const item = (
  <IconBox width={SIDE} height={SIDE}>
    <ItemBox name="ctn" side={SIDE} />
  </IconBox>
);

const task = (
  <CardArriveItem width={678} height={144}>
    <picture skin="row" {...whole} />
    <richText name="desc" x={22} y={16} width={400} height={34} />
    <box name="boxProgress" x={300} y={16} width={130} height={32}>
      <GoalProgressComp />
      <hBox x={0} y={0} height={32} space={2}>
        <label name="labCurrent" height={32} bold />
        <label height={32} text="/" />
        <label name="labGoal" height={32} />
      </hBox>
    </box>
    <list name="rwd" x={20} y={52} width={450} height={SIDE} columns={5} gapX={10} cell={item} />
    <Button name="go" kind="mist" small x={508} y={36} label="前往" />
    <Button name="get" kind="gold" small x={508} y={36} label="领取">
      <RedDot name="tip" />
    </Button>
    <label name="got" x={508} y={36} width={150} height={72} size="name" tone="off" textAlign="center" text="已领取" />
  </CardArriveItem>
);

/** Tasks in honour of a hero who arrives. */
export default <GoalPage row={task} />;
