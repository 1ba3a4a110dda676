import { Actions, Button, Dialog } from '#kit';
import rewardCell from '#scenes/rewardCell';

/** A reward for something that players do in the host's own menus. */
export const hostPerk = (title: string, words: string) => (
  <Dialog title={title}>
    <label size="name" wrap height={68} textAlign="center" text={words} />
    <list var="listRwd" cell={rewardCell} columns={4} gapX={16} height={88} />
    <Actions>
      <Button var="btnClose" kind="neutral" label="以后再说" />
      <Button var="btnOper" label="领取" />
    </Actions>
  </Dialog>
);
