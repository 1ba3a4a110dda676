import { BetRow, FullList, FullPanel, place, whole } from '#kit';

/** Whom the player has backed. */
export default (
  <FullPanel title="竞猜记录" coins={[]}>
    <box grow mouseThrough>
      <box flow="column" {...whole} mouseThrough>
        <FullList var="listRecord" cell={<BetRow />} empty="" />
      </box>
      <label var="imgNull" {...place(0, 240, 678, 40)} tone="soft" textAlign="center" text="还没有押过谁" />
    </box>
  </FullPanel>
);
