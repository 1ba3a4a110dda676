import { ViewSwitcher, ZhouMoFuLiCell } from '#classes';
import { Button, GiftItem, PlacedDialog, whole } from '#kit';

const state = (name: string, text: string) => (
  <picture name={name} skin="sign" y={16} width={160} height={48}>
    <label {...whole} size="name" bold ground="ink" textAlign="center" text={text} />
  </picture>
);

const day = (
  <ZhouMoFuLiCell width={180} height={368}>
    <picture name="bg" skin="card" {...whole} width={180} height={368} mouseEnabled>
      <picture skin="icon/lantern_2001.png" x={55} y={8} width={70} height={70} />
      <label name="day" left={0} right={0} y={78} height={40} size="head" bold textAlign="center" />
    </picture>
    <list
      name="listGift"
      x={15}
      y={124}
      width={150}
      height={150}
      columns={2}
      gapX={10}
      gapY={10}
      cell={<GiftItem side={70} />}
    />
    <box name="boxState" x={10} y={282} width={160} height={72}>
      <ViewSwitcher />
      {state('ylq', '已领取')}
      {state('ygq', '已过去')}
    </box>
    <Button name="get" kind="gold" small x={15} y={282} label="领取" mouseEnabled={false} />
    <picture name="dot" skin="red-dot" right={-4} top={-4} mouseEnabled={false} />
  </ZhouMoFuLiCell>
);

/** A gift on each day of the weekend. */
export default (
  <PlacedDialog width={690} height={608} title="周末福利">
    <label var="labText" x={60} y={86} width={570} height={30} size="second" tone="soft" textAlign="center" />
    <list var="listDay" x={60} y={134} width={570} height={368} columns={3} gapX={15} cell={day} />
  </PlacedDialog>
);
