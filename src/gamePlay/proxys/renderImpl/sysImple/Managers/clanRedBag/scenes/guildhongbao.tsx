import { ClanRedBagBox, CoinIcon } from '#classes';
import { Button, Card, FullList, Page, Progress, Row } from '#kit';
import rewardCell from '#scenes/rewardCell';
import { Packet } from './_packet';

const tier = (
  <ClanRedBagBox width={217} height={222} mouseEnabled>
    <picture skin="card" left={0} right={0} top={0} bottom={0} />
    <picture name="selectBox" skin="row-selected" left={0} right={0} top={0} bottom={0} visible={false} />
    <Packet side={92} x={62} y={10} />
    <label name="bagName" x={8} y={106} width={201} height={32} bold textAlign="center" />
    <label x={40} y={138} width={90} height={28} size="second" tone="soft" textAlign="right" text="今日余" />
    <label name="surplus" x={136} y={136} width={60} height={30} bold tone="notice" />
    <Progress name="proBar" skin="progress-gold" x={20} y={170} width={177} />
    <label name="proNum" x={8} y={192} width={201} height={26} size="note" tone="soft" textAlign="center" />
  </ClanRedBagBox>
);

export default (
  <Page gap={14}>
    <FullList var="listItem" cell={tier} columns={3} selectEnabled />
    <Card>
      <Row gap={10} height={40}>
        <picture var="imgScore" skin="coin-jade" width={40} height={40}>
          <CoinIcon />
        </picture>
        <label var="labnum" width={160} size="head" bold tone="notice" />
        <label var="labCnt" grow tone="soft" />
        <label width={110} size="second" tone="soft" textAlign="right" text="你也会得到" />
      </Row>
      <Row gap={10} height={92} justify="end">
        <list var="listRwd" cell={rewardCell} columns={3} rows={1} gapX={12} width={288} />
      </Row>
    </Card>
    <box height={80}>
      <Button var="btnRedBag" kind="gold" x={229} y={0} label="发红包" />
      <label var="labDescSend" left={0} right={0} centerY={0} height={32} textAlign="center" />
    </box>
  </Page>
);
