/*
 * Lays out the palace page from top to bottom: camp tabs, one hero in detail, the materials it
 * costs, the star-up button and the grid to choose a hero from. The detail box is placed by fixed
 * coordinates, with the figure in the left 250 and the facts from x 270 on, so a change of height
 * there has to be carried through by hand. The grid brings its own text for a camp without heroes.
 */
import { AttrCell, EditorImg, RisingCell } from '#classes';
import { Button, CampTabs, FullList, Help, ItemBox, Page, RedDot, Row } from '#kit';
import { Stars } from '#scenes/_stars';
import starMaterial from '#scenes/starMaterial';

/**
 * The square of 126 and the name of 28 fit into 158 with 4 to spare. The selection frame and the
 * red dot reach beyond the cell, so the grid needs some room around it.
 */
const hero = (
  <RisingCell width={126} height={158}>
    <ItemBox name="ctn" side={126} />
    <picture name="selectBox" skin="cell-selected" x={-6} y={-6} width={138} height={138} visible={false} />
    <label name="labName" left={-4} right={-4} bottom={0} height={28} size="second" textAlign="center" />
    <RedDot quiet var="tip" right={-12} top={-12} />
  </RisingCell>
);

/**
 * Three of these with gaps of 2 take 106, so the list that starts at y 132 ends at 238, above the
 * button at 252.
 */
const attr = (
  <AttrCell width={320} height={34}>
    <label name="labName" x={0} centerY={0} width={130} tone="soft" />
    <label name="labAttr" x={140} centerY={0} width={180} bold />
  </AttrCell>
);

/** Heroes that the palace can raise, and what each takes. */
export default (
  <Page gap={12}>
    <CampTabs quiet var="tabBelong" />
    <box height={330}>
      <picture skin="card-dark" x={0} y={0} width={250} height={330} />
      <EditorImg var="boxModel" x={12} y={4} width={226} height={316} />
      <Row x={270} y={0} width={408} height={48} gap={10}>
        <EditorImg var="imgJob" codeUI width={40} height={40} />
        <label var="labName" width={170} size="title" brush />
        <label var="labTitle" grow size="second" tone="soft" />
      </Row>
      <Stars var="listStar" x={270} y={54} width={170} />
      <Row x={270} y={96} width={408} height={34} gap={10}>
        <label width={130} tone="soft" text="展示等级" />
        <label var="labLev" grow bold />
      </Row>
      <list var="listAttr" cell={attr} rows={3} gapY={2} x={270} y={132} width={320} />
      <Button var="btnDetail" kind="mist" small label="属性" x={270} y={252} />
      <Help var="btnTip" right={0} top={254} />
    </box>
    <box name="boxCost" height={152}>
      <list var="listCardStar" cell={starMaterial} columns={5} gapX={10} rows={1} centerX={0} y={0} width={675} />
    </box>
    <Row justify="center">
      <Button var="btnDone" label="升星" width={290} />
    </Row>
    <FullList var="listCard" cell={hero} columns={5} selectEnabled empty="这一族没有可以升星的英雄" />
  </Page>
);
