/*
 * Lays out the page on which the player looks through the heroes, camp by camp. The list takes the
 * height that the rows above and below it leave free. Elements with a var can be reached by that
 * name from code, so renaming one here means renaming it there too.
 */
import { Button, CampTabs, Choice, FullList, Page, RedDot, Row } from '#kit';
import heroCell from '#scenes/heroCell';

export default (
  <Page gap={14}>
    <CampTabs var="tabBelong" />
    <Row height={72} gap={8}>
      <label width={60} tone="soft" text="英雄" />
      <label var="labGrid" width={110} bold />
      <Button var="btnAddGrid" skin="btn-plus" width={48} height={48} hitArea={[-12, -12, 72, 72]} />
      <box grow />
      <box var="boxConfer" width={160} height={72}>
        <Choice var="checkConfer" label="隐藏封神" />
      </box>
    </Row>
    <box var="boxBag" flow="column" grow>
      <FullList var="listItems" cell={heroCell} columns={5} selectEnabled empty="这一族还没有英雄" />
    </box>
    <Row justify="between" height={72}>
      <Button var="btnFashionShop" kind="neutral" small label="皮肤铺" />
      <Button var="btnRecomm" kind="neutral" small label="推荐" />
      <Button var="btnOpenShareMaster" kind="neutral" small label="水晶">
        <RedDot var="imgTipBtnOpenShareMaster" />
      </Button>
      <Button var="btnFormat" small label="布阵" />
    </Row>
  </Page>
);
