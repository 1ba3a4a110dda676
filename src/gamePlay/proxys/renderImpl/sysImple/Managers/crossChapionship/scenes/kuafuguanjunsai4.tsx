import { BetRow, FullList, FullPanel, whole } from '#kit';

/** Whom the player has backed. */
export default (
  <FullPanel title="竞猜记录" coins={[]}>
    <box grow mouseThrough>
      <box flow="column" {...whole} mouseThrough>
        <FullList empty="还没有押过谁" emptyVar="imgNull" ink="cat" var="listRecord" cell={<BetRow />} />
      </box>
    </box>
  </FullPanel>
);
