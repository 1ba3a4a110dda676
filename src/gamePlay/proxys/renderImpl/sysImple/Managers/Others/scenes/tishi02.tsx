/*
 * Lists the names of those who help, or a line of text when there are none.
 */
import { Dialog, FullList } from '#kit';

/**
 * Sets no width of its own; background and name stretch with the row.
 */
const row = (
  <box height={60}>
    <picture skin="card" left={0} right={0} top={0} bottom={0} />
    <label name="name" left={0} right={0} centerY={0} size="name" textAlign="center" />
  </box>
);

export default (
  <Dialog title="协助成员">
    <box flow="column" height={396}>
      <FullList var="listName" cell={row} gapY={8} empty="还没有人协助" ink="tea" />
    </box>
  </Dialog>
);
