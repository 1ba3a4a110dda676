/*
 * Lays out the picker: a grid of antiques, six to a row, above the button that closes it.
 */
import { Actions, antiqueCell, Button, FullList, SmallSheet } from '#kit';

export default (
  <SmallSheet title="选古玩" height={860}>
    <FullList
      var="listChip"
      cell={antiqueCell(100)}
      columns={6}
      gapX={15}
      gapY={14}
      empty="没有空闲的古玩"
      selectEnabled
    />
    <Actions>
      <Button var="btnSure" label="选好了" />
    </Actions>
  </SmallSheet>
);
