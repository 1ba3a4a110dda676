/*
 * Lays out the panel that sends heroes out on an order. The order stands on top with its energy,
 * rewards and required jobs, then the chosen members, the camp tabs, the heroes to pick from and
 * the two buttons. It is a plain tree without behaviour: labels without a text stay blank until
 * they are given one.
 */
import { OrderSenderBox } from '#classes';
import { Actions, Amount, Button, CampTabs, Card, Column, FullList, FullPanel, ItemBox, Row } from '#kit';
import heroCell from '#scenes/heroCell';
import rewardCell from '#scenes/rewardCell';
import { Jobs } from './_jobs';

/**
 * One cell of listCard. The mask, the check mark and the band start hidden, and the check mark is
 * centred on the icon: (126 - 48) / 2 = 39.
 */
const sender = (
  <OrderSenderBox width={126} height={158}>
    <ItemBox name="ctn" side={126} mouseEnabled={false} />
    <picture name="imgMask" skin="cell-shade" x={0} y={0} width={126} height={126} visible={false} />
    <picture name="select" skin="check-on" x={39} y={39} width={48} height={48} visible={false} />
    <label
      name="onWay"
      x={0}
      y={46}
      width={126}
      height={30}
      size="second"
      bold
      ground="ink"
      textAlign="center"
      text="派送中"
      visible={false}
    />
    <label name="labName" left={-4} right={-4} bottom={0} height={28} size="second" textAlign="center" />
  </OrderSenderBox>
);

/**
 * Five cells of 126 with four gaps of 12 make 678, the width of listMember.
 */
export default (
  <FullPanel title="派送" coins={['energy', 'jade']} gap={14}>
    <Card>
      <Row gap={16}>
        <label var="labOrder" size="name" bold grow />
        <Amount var="labEnergy" icon="coin-energy" size="name" text="0" />
      </Row>
      <Row gap={20} height={92}>
        <list var="listRwd" width={382} height={88} cell={rewardCell} columns={4} gapX={10} />
        <Column grow gap={6}>
          <label var="labStar" size="second" tone="soft" />
          <box var="boxReqJobs" width={220} height={48}>
            <label x={0} centerY={0} width={80} height={28} size="second" tone="soft" text="需要职业" />
            <Jobs var="boxJobs" side={40} x={90} y={4} />
          </box>
        </Column>
      </Row>
    </Card>
    <list var="listMember" x={0} width={678} height={158} cell={heroCell} columns={5} gapX={12} />
    <CampTabs var="tabBelong" />
    <FullList var="listCard" cell={sender} columns={5} gapX={12} gapY={10} empty="这个阵营还没有英雄" />
    <Actions>
      <Button var="btnAutoSend" kind="neutral" label="自动挑人" />
      <Button var="btnSend" label="出发" />
    </Actions>
  </FullPanel>
);
