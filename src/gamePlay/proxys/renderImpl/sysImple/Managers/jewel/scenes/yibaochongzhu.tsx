/*
 * Lays out the question before a treasure is reset: a scrolling list, four to a row, for the
 * materials that come back, then the cost, then the buttons to cancel or go ahead.
 */
import { Actions, Button, Cost, Dialog } from '#kit';
import rewardCell from '#scenes/rewardCell';

export default (
  <Dialog title="异宝重置">
    <label width={470} height={64} wrap textAlign="center" text="异宝回到最初的样子，用过的材料都还给你：" />
    <box width={470} height={196}>
      <list
        var="listItem"
        cell={rewardCell}
        x={0}
        width={400}
        height={192}
        columns={4}
        gapX={14}
        gapY={12}
        scroll="vertical"
      />
    </box>
    <Cost var="boxCost" width={180} />
    <Actions>
      <Button var="btnCancel" kind="neutral" label="取消" />
      <Button var="btnOper" label="重置" />
    </Actions>
  </Dialog>
);
