import { FestSummonCell } from '#classes';
import { Button, PlacedDialog, place, RedDot, whole } from '#kit';
import itemCell from '#scenes/itemCell';

const goal = (
  <FestSummonCell width={528} height={128}>
    <picture skin="row" {...whole} />
    <box name="boxReq" {...place(18, 22, 130, 84)}>
      <label name="labReqTitle" {...place(0, 4, 130, 34)} size="name" bold textAlign="center" />
      <label name="labReqNum" {...place(0, 44, 130, 32)} bold tone="notice" textAlign="center" />
    </box>
    <list name="listItem" {...place(156, 14, 212, 100)} columns={2} gapX={10} cell={itemCell} />
    <Button name="btnGet" kind="gold" small x={370} y={28} width={146} label="领取">
      <RedDot name="imgTip" />
    </Button>
  </FestSummonCell>
);

/** All gifts for ringing the bell at a festival. */
export default (
  <PlacedDialog title="鸣钟节礼" width={640} height={900}>
    <list var="lisgRwd" {...place(56, 96, 528, 730)} gapY={10} scroll="vertical" cell={goal} />
    <picture var="imgTipDown" skin="arrow-down" centerX={0} bottom={34} visible={false} />
  </PlacedDialog>
);
