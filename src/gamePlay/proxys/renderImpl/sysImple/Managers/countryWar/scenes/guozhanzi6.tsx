import { CountryTaskBox } from '#classes';
import { Button, PlacedDialog, place, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';

const task = (
  <CountryTaskBox width={590} height={176}>
    <picture skin="row" {...whole} />
    <richText name="desc" {...place(22, 14, 430, 36)} />
    <label name="labPro" {...place(450, 16, 120, 32)} bold tone="notice" textAlign="right" />
    <list name="rwd" cell={rewardCell} columns={3} rows={1} gapX={12} {...place(22, 66, 300, 88)} />
    <Button name="btnGet" small {...place(420, 84, 150, 60)} label="" />
  </CountryTaskBox>
);

/** What the war asks of each player. */
export default (
  <PlacedDialog width={710} height={1060} title="军令">
    <list var="listTask" cell={task} scroll="vertical" gapY={10} {...place(60, 100, 590, 870)} />
    <picture var="imgNext" skin="arrow-down" centerX={0} y={980} visible={false} />
  </PlacedDialog>
);
