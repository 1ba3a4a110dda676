import { Button, Choice, FullList, ItemBox, Page, RedDot, Row, SubTabs } from '#kit';

const hero = (
  <box width={126} height={126}>
    <ItemBox name="ctn" side={126} />
  </box>
);

export default (
  <Page gap={14}>
    <SubTabs var="tabBelong" gap={4} items={['全部', '仙', '人', '妖', '雷', '魔', '神']} />
    <Row gap={14}>
      <label var="labGrid" width={150} tone="soft" />
      <Button var="btnAddGrid" skin="btn-plus" width={56} height={56} hitArea={[-8, -8, 72, 72]} />
      <Choice var="checkConfer" label="隐藏封神" grow />
    </Row>
    <box var="boxBag" flow="column" grow>
      <FullList var="listItems" cell={hero} columns={5} empty="还没有英雄" />
    </box>
    <Row justify="center" gap={12}>
      <Button var="btnFashionShop" kind="mist" small label="衣阁" />
      <Button var="btnRecomm" kind="mist" small label="推荐" />
      <Button var="btnOpenShareMaster" kind="mist" small label="同修">
        <RedDot var="imgTipBtnOpenShareMaster" />
      </Button>
      <Button var="btnFormat" small label="布阵" />
    </Row>
  </Page>
);
