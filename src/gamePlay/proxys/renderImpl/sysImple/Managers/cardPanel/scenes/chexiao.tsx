import { ClosesGaps } from '#classes';
import { Actions, Button, Cost, Dialog } from '#kit';
import rewardCell from '#scenes/rewardCell';

/** For a `ReturnsPanel`. */
export default (
  <Dialog>
    <ClosesGaps />
    <richText var="labDesc" width={470} height={64} wrap textAlign="center" />
    <box width={470} height={196}>
      <list
        var="listItem"
        cell={rewardCell}
        centred
        left={0}
        right={0}
        top={0}
        bottom={0}
        columns={4}
        gapX={14}
        gapY={12}
        scroll="vertical"
      />
    </box>
    <box width={470} height={40}>
      <Cost named var="boxCost" centerX={0} />
    </box>
    <Actions>
      <Button var="btnCancel" kind="neutral" label="取消" />
      <Button var="btnOper" label="确定" />
    </Actions>
  </Dialog>
);
