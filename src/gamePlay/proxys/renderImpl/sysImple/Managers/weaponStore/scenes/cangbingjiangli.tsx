import { Actions, Button, Dialog, FullList } from '#kit';
import { drawnPrize } from '#scenes/_drawnPrize';

/** What a box can hold, and how often. */
export default (
  <Dialog title="抽奖概率">
    <label var="labBox" size="name" bold textAlign="center" />
    <box flow="column" width={520} height={560}>
      <FullList var="listItem" cell={drawnPrize} columns={4} gapX={8} gapY={10} />
    </box>
    <label var="labWishRate" width={520} height={34} size="second" tone="soft" textAlign="center" />
    <Actions>
      <Button var="btnClose" kind="neutral" label="关闭" />
    </Actions>
  </Dialog>
);
