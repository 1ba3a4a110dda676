/*
 * Lays out a dialog with two captioned rows of five columns, one for what all fighters get and one
 * for what luck adds.
 */
import { Actions, Button, Dialog } from '#kit';
import rewardCell from '#scenes/rewardCell';

export default (
  <Dialog title="战利品">
    <label width={470} height={30} tone="soft" text="参战的同门都能得到" />
    <list var="listTrophies" cell={rewardCell} columns={5} rows={1} gapX={7} width={470} />
    <label width={470} height={30} tone="soft" text="运气好的还能得到" />
    <list var="listRandomTrophies" cell={rewardCell} columns={5} rows={1} gapX={7} width={470} />
    <Actions>
      <Button var="btnClose" label="知道了" />
    </Actions>
  </Dialog>
);
