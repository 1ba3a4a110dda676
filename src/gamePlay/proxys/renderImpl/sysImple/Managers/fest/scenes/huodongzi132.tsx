import { FestDiscMBCell } from '#classes';
import { Button, PlacedDialog, place, RedDot, whole } from '#kit';
import itemCell from '#scenes/itemCell';

const goal = (
  <FestDiscMBCell width={528} height={128}>
    <picture skin="row" {...whole} />
    <label name="labName" {...place(18, 26, 130, 34)} size="name" bold textAlign="center" />
    <label name="labPro" {...place(18, 66, 130, 32)} bold tone="notice" textAlign="center" />
    <list name="listItems" {...place(156, 14, 212, 100)} columns={2} gapX={10} cell={itemCell} />
    <Button name="btnGet" kind="gold" small x={370} y={28} width={146} label="领取">
      <RedDot name="imgTipRwd" />
    </Button>
  </FestDiscMBCell>
);

/** What so many throws bring. */
export default (
  <PlacedDialog title="抛绳礼" width={640} height={900}>
    <list var="listItem" {...place(56, 96, 528, 730)} gapY={10} scroll="vertical" cell={goal} />
    <picture var="imglistTps" skin="arrow-down" centerX={0} bottom={34} visible={false} />
  </PlacedDialog>
);
