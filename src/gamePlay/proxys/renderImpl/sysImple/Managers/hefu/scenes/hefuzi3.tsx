import { GoalCell } from '#classes';
import { Button, GiftItem, PlacedDialog, RedDot, whole } from '#kit';

const goal = (
  <GoalCell width={560} height={144}>
    <picture skin="row" {...whole} />
    <richText name="desc" x={22} y={16} width={350} height={34} />
    <label name="boxProgress" x={300} y={15} width={120} height={34} size="name" bold />
    <list name="listItem" x={20} y={52} width={350} height={78} columns={4} gapX={10} cell={<GiftItem />} />
    <Button name="go" kind="mist" small right={14} y={36} label="前往" />
    <Button name="get" kind="gold" small right={14} y={36} label="领取">
      <RedDot name="tip" />
    </Button>
    <label
      name="got"
      right={14}
      y={36}
      width={150}
      height={72}
      size="name"
      tone="off"
      textAlign="center"
      text="已领取"
    />
  </GoalCell>
);

/** What points bring. */
export default (
  <PlacedDialog width={680} height={980} title="积分礼包">
    <list var="lisgRwd" x={60} top={100} bottom={90} width={560} scroll="vertical" gapY={12} cell={goal} />
    <picture var="imgTipDown" skin="arrow-down" centerX={0} bottom={56} visible={false} />
  </PlacedDialog>
);
