/*
 * Lays out a dialog that asks before everything is merged: a line of text, the items in four
 * columns, the gold, and two buttons. The list fills a box of fixed height and scrolls within it.
 */
import { Actions, Amount, Button, Dialog } from '#kit';
import rewardCell from '#scenes/rewardCell';

export default (
  <Dialog title="全部合成">
    <label var="labDesc" width={470} size="name" textAlign="center" />
    <box width={470} height={190}>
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
    <Amount var="labGold" icon="coin-gold" size="name" />
    <Actions>
      <Button var="btnCancel" kind="neutral" label="取消" />
      <Button var="btnSure" label="合成" />
    </Actions>
  </Dialog>
);
