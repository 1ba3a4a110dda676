import { DayChargeCell } from '#classes';
import { Button, Column, FullList, Page } from '#kit';
import rewardCell from '#scenes/rewardCell';

const gift = (
  <DayChargeCell width={678} height={144}>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    <picture name="light" skin="row-selected" left={0} right={0} top={0} bottom={0} visible={false} />
    <Column x={24} y={28} width={180} gap={8}>
      <label name="labName" size="name" bold />
      <label name="labProgress" size="second" tone="soft" />
    </Column>
    <list name="rwds" x={210} y={28} width={290} height={88} columns={3} gapX={10} cell={rewardCell} />
    <Button name="btnGet" kind="gold" small x={508} y={36} width={150} label="领取" />
  </DayChargeCell>
);

export default (
  <Page gap={10}>
    <label var="labSum" height={30} tone="soft" />
    <FullList var="listGift" cell={gift} />
  </Page>
);
