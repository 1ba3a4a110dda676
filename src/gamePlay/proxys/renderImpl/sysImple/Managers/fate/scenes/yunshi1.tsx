/*
 * Lays out the fusing panel: a stage with two slots joined by a link and the result above them,
 * then the recipes, the cost and the button. It holds markup only, so what changes is reached by
 * name: parts of the repeated recipe cell carry `name`, while those the panel has once carry
 * `var`.
 */
import { DivineFuseRuneCell } from '#classes';
import { Actions, Button, Caption, Cost, FullList, FullPanel, ItemBox, RedDot, Row, whole } from '#kit';

/**
 * Two cells of 332 and the gap of 14 fill exactly the 678 of the stage above, so a wider cell
 * needs a smaller gap. `selectBox` lies over the row's ground and starts hidden.
 */
const recipe = (
  <DivineFuseRuneCell width={332} height={124} mouseEnabled>
    <picture skin="row" {...whole} />
    <picture name="selectBox" skin="row-selected" {...whole} visible={false} />
    <ItemBox name="ctn" side={92} x={14} y={16} />
    <label name="name" x={118} y={12} width={200} height={30} size="name" bold />
    <label name="power" x={118} y={42} width={200} height={26} size="note" tone="soft" />
    <ItemBox name="part0" side={44} x={118} y={70} />
    <label x={166} y={78} width={20} height={28} bold textAlign="center" text="+" />
    <ItemBox name="part1" side={44} x={190} y={70} />
    <RedDot quiet name="tip" />
  </DivineFuseRuneCell>
);

/**
 * `i` becomes part of each `var`, so slot 1 yields `icnSlot1`, `imgEmpty1` and `labSlot1`, and two
 * slots with the same `i` would clash. The plus button comes after the icon to lie on top of it,
 * and shares its centre at 75, 56.
 */
const Slot = ({ i, x }: { i: number; x: number }) => (
  <box x={x} y={232} width={150} height={170}>
    <ItemBox var={`icnSlot${i}`} side={112} x={19} y={0} />
    <Button var={`imgEmpty${i}`} skin="btn-plus" x={39} y={20} width={72} height={72} />
    <picture skin="sign" x={-20} y={196} width={190} height={44}>
      <label var={`labSlot${i}`} {...whole} size="note" bold textAlign="center" />
    </picture>
  </box>
);

/** Two charms become one that is stronger. */
export default (
  <FullPanel title="运势融合" coins={[]} help="btnIntro" gap={14}>
    <box ground="ink" width={678} height={500}>
      <panel x={0} y={0} width={678} height={500} mouseThrough>
        <picture skin="ui/kiln/kilnYard.webp" x={-36} y={-230} width={750} height={800} />
        <picture skin="ui/kiln/kilnStand.png" x={0} y={326} width={240} height={190} />
        <picture skin="ui/kiln/kilnStandHot.png" x={438} y={326} width={240} height={190} />
      </panel>
      <picture var="link" skin="link" x={210} y={280} width={258} height={16} />
      <picture var="linkLit" skin="link-lit" x={210} y={280} width={258} height={16} visible={false} />
      <Slot i={0} x={45} />
      <Slot i={1} x={483} />
      <picture skin="burst" centerX={0} y={-60} width={360} height={360} alpha={0.5} />
      <ItemBox var="icnResult" side={140} x={269} y={40} />
      <Caption var="labResult" x={139} y={192} width={400} height={40} size="name" tone="notice" />
    </box>
    <FullList var="listRecipe" cell={recipe} columns={2} gapX={14} gapY={12} selectEnabled />
    <Row justify="center" height={44}>
      <Cost var="costStuff" width={200} />
    </Row>
    <Actions>
      <Button var="btnComp" label="融合" />
    </Actions>
  </FullPanel>
);
