import { RelicTaskBox } from '#classes';
import { Button, ItemBox, RedDot, whole } from '#kit';

/** A task that activates something, with its gift. */
export const relicTask = (
  <RelicTaskBox width={678} height={70}>
    <picture skin="row" {...whole} />
    <ItemBox name="ctn" x={12} y={5} side={60} />
    <label name="name" x={84} y={0} width={428} height={70} size="second" wrap={false} />
    <Button name="done" kind="gold" small label="领取" right={10} y={5} width={136} height={60}>
      <RedDot name="tip" />
    </Button>
    <Button name="action" kind="mist" small label="前往" right={10} y={5} width={136} height={60} />
  </RelicTaskBox>
);
