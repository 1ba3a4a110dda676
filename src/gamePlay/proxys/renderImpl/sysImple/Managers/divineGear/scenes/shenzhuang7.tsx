/*
 * Lays out the sheet for choosing material pieces.
 */
import { Button, FullList, pickCell, SmallSheet } from '#kit';

/**
 * `btnDone` and `btnWay` share one centred spot, so only one can be shown at a time.
 */
export default (
  <SmallSheet title="选择材料" height={620}>
    <FullList
      var="listPiece"
      cell={pickCell}
      columns={6}
      gapX={15}
      gapY={12}
      empty="背包里没有同品同星的神装"
      selectEnabled
    />
    <box height={80}>
      <Button var="btnDone" centerX={0} label="选好了" />
      <Button var="btnWay" centerX={0} label="去哪里找" />
    </box>
  </SmallSheet>
);
