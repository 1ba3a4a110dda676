import { RecipeCell } from '#classes';
import { Actions, Button, Cost, FullList, FullPanel, ItemBox, RedDot, Row, whole } from '#kit';

const recipe = (
  <RecipeCell width={332} height={124} mouseEnabled>
    <picture skin="row" {...whole} />
    <picture name="selectBox" skin="row-selected" {...whole} visible={false} />
    <ItemBox name="ctn" side={92} x={14} y={16} />
    <label name="name" x={118} y={12} width={200} height={30} size="name" bold />
    <label name="power" x={118} y={42} width={200} height={26} size="note" tone="soft" />
    <ItemBox name="part0" side={44} x={118} y={70} />
    <label x={166} y={78} width={20} height={28} bold textAlign="center" text="+" />
    <ItemBox name="part1" side={44} x={190} y={70} />
    <RedDot name="tip" />
  </RecipeCell>
);

const Slot = ({ i, x }: { i: number; x: number }) => (
  <box x={x} y={40} width={150} height={170}>
    <picture var={`imgEmpty${i}`} skin="cell-empty-dark" x={19} y={0} width={112} height={112} />
    <ItemBox var={`icnSlot${i}`} side={112} x={19} y={0} />
    <label var={`labSlot${i}`} x={-20} y={124} width={190} height={30} size="second" bold textAlign="center" />
  </box>
);

/** Two charms become one that is stronger. */
export default (
  <FullPanel title="运势融合" coins={[]} help="btnIntro" gap={14}>
    <picture skin="card-dark" ground="ink" width={678} height={420}>
      <Slot i={0} x={60} />
      <Slot i={1} x={468} />
      <picture var="link" skin="link" x={210} y={88} width={258} height={16} />
      <picture var="linkLit" skin="link-lit" x={210} y={88} width={258} height={16} visible={false} />
      <picture skin="cell-empty-dark" x={269} y={200} width={140} height={140} />
      <ItemBox var="icnResult" side={140} x={269} y={200} />
      <label
        var="labResult"
        x={139}
        y={352}
        width={400}
        height={40}
        size="name"
        bold
        tone="notice"
        textAlign="center"
      />
    </picture>
    <FullList var="listRecipe" cell={recipe} columns={2} gapX={14} gapY={12} selectEnabled />
    <Row justify="center" height={44}>
      <Cost var="costStuff" width={200} />
    </Row>
    <Actions>
      <Button var="btnComp" label="融合" />
    </Actions>
  </FullPanel>
);
