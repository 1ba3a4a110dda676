/*
 * Lays out a page for choosing many heroes and giving them up together. Camp tabs narrow the list,
 * the row above it has room for the totals and the number chosen, and the doors and buttons below
 * act on the choice. Nothing here reacts by itself; the parts are reached by their `var` names.
 */
import { CardbackGrid } from '#classes';
import { Actions, Button, CampTabs, Door, FullList, Help, HeroCell, Page, Row } from '#kit';

/**
 * Both marks start hidden. Their offsets suit a picture of 126: the frame stands out by 6 on each
 * side (138 − 12), and the check is centred (39 + 48 + 39).
 */
const hero = (
  <HeroCell as={CardbackGrid} mouseEnabled>
    <picture name="imgMask" skin="cell-selected" x={-6} y={-6} width={138} height={138} visible={false} />
    <picture name="selected" skin="check-on" x={39} y={39} width={48} height={48} visible={false} />
  </HeroCell>
);

/** Heroes that are given up, many at once. */
export default (
  <Page gap={14}>
    <CampTabs var="tabBelong" />
    <Row height={48} gap={12}>
      <label width={56} tone="soft" text="英雄" />
      <label var="labNum" width={56} bold />
      <label width={70} size="second" tone="soft" text="其中4星" />
      <label var="labLow" width={40} bold />
      <label grow tone="soft" textAlign="right" text="已选" />
      <label var="labChosen" width={70} bold tone="notice" />
      <Help free var="btnTip" right={0} top={0} />
    </Row>
    <FullList var="listBag" cell={hero} columns={5} selectEnabled empty="这一族没有英雄" />
    <box height={104} mouseThrough>
      <Door var="btnAll" x={30} y={0} width={80} height={80} mark="mark-again" label="全部回退" />
      <Door var="btnUndo" x={166} y={0} width={80} height={80} mark="mark-limited" label="清空" />
      <Door var="btnDetail" x={302} y={0} width={80} height={80} mark="mark-record" label="明细" />
      <Door var="btnResolve" x={438} y={0} width={80} height={80} mark="mark-piece" label="分解" />
      <Door var="btnShop" x={574} y={0} width={80} height={80} mark="nav-shop" label="积分商店" />
    </box>
    <Actions>
      <Button var="btnAuto" kind="neutral" width={240} label="自动选择" />
      <Button var="btnDone" width={240} label="回退" />
    </Actions>
  </Page>
);
