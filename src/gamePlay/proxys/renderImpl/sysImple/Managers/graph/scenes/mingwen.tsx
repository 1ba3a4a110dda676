/*
 * Lays out the inscription page: a page strip on top, the carved board with its cells, and the
 * buttons below. Cell draws one place, Group sets several in a grid, and the exported panel
 * spreads them so that the indices 0 to 24 each occur once. The index goes into the node name, so
 * it is the only link between a place on the board and its number. Marks such as the lock and the
 * dot start hidden.
 */
import { GraphCell } from '#classes';
import type { Common } from '#kit';
import { Button, FullPanel, Grid, Row } from '#kit';
import { carving } from './_parts';

const SIDE = 96;

/**
 * The place is spread last, so a caller can position the cell or override its size. Lock and tip
 * come after the icon and are therefore drawn above it.
 */
const Cell = ({ index, ...place }: Common & { index: number }) => (
  <GraphCell name={`cell${index}`} width={SIDE} height={SIDE} {...place}>
    <picture skin="cell-empty-dark" left={0} right={0} top={0} bottom={0} />
    {carving(SIDE)}
    <picture name="lock" skin="lock" centerX={0} centerY={0} visible={false} />
    <picture name="tip" skin="quiet-dot" right={-6} top={-6} visible={false} />
  </GraphCell>
);

/**
 * The width counts a gap for each column and takes the last one off: 2 columns give 2 * 104 - 8 =
 * 200, and 3 give 304.
 */
const Group = ({ cells, columns = 2, ...place }: Common & { cells: readonly number[]; columns?: number }) => (
  <Grid columns={columns} gap={8} width={columns * (SIDE + 8) - 8} {...place}>
    {cells.map((index) => (
      <Cell index={index} />
    ))}
  </Grid>
);

/**
 * Five of these with gaps of 8 take 5 * 64 + 4 * 8 = 352, the width of listPage.
 */
const page = (
  <box width={64} height={64}>
    <picture skin="card" left={0} right={0} top={0} bottom={0} />
    <picture name="selectBox" skin="row-selected" left={0} right={0} top={0} bottom={0} visible={false} />
    <label name="num" left={0} right={0} centerY={0} size="name" bold textAlign="center" />
  </box>
);

/**
 * The board is symmetrical about x 339: box1 ends at 224 and box2 begins at 454, while box4 and
 * box6 have their middle there. Moving one group means moving its partner too.
 */
export default (
  <FullPanel title="铭文" help="btnIntro" coins={['gold', 'jade']} spread>
    <Row gap={16}>
      <list var="listPage" cell={page} columns={5} gapX={8} width={352} height={64} selectEnabled />
      <label var="labName" grow size="name" bold textAlign="right" />
      <Button var="btnRename" kind="neutral" small label="改名" />
    </Row>
    <box height={800} ground="ink">
      <picture skin="ui/mingwen/carvedBell.webp" left={0} right={0} top={0} bottom={0} />
      <Group var="box1" cells={[0, 1, 2, 3]} x={24} y={52} />
      <Group var="box2" cells={[4, 5, 6, 7]} x={454} y={52} />
      <box var="box41" x={239} y={104} width={SIDE} height={SIDE}>
        <Cell index={23} x={0} y={0} />
      </box>
      <box var="box42" x={343} y={104} width={SIDE} height={SIDE}>
        <Cell index={24} x={0} y={0} />
      </box>
      <box var="box4" x={291} y={348} width={SIDE} height={SIDE}>
        <Cell index={12} x={0} y={0} />
      </box>
      <Group var="box3" cells={[8, 9, 10, 11]} x={24} y={302} />
      <Group var="box5" cells={[13, 14, 15, 22]} x={454} y={302} />
      <Row x={239} y={500} width={200} gap={8} justify="center">
        <label width={104} outline="dark" text="属性等级" />
        <label var="labLev" width={60} size="head" bold tone="notice" outline="dark" text="0" />
      </Row>
      <Group var="box6" cells={[16, 17, 18, 19, 20, 21]} columns={3} x={187} y={562} />
    </box>
    <box height={80}>
      <Row live centerX={0} gap={16}>
        <Button var="btnAttr" kind="neutral" small label="属性" />
        <Button var="btnDorpAll" kind="neutral" small label="全部卸下" />
        <Button var="btnTakeOn" width={220} label="给英雄佩戴" hint="imgTipTake" />
      </Row>
    </box>
    <Row gap={14} justify="center">
      <Button var="btnAGift" kind="mist" small label="铭文包" />
      <Button var="btnOneKeyResolve" kind="mist" small label="一键分解" />
      <Button var="btnPreview" kind="mist" small label="图鉴" />
      <Button var="btnShop" kind="mist" small label="商店" />
    </Row>
  </FullPanel>
);
