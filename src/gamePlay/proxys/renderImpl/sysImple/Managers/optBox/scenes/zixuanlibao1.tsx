/*
 * Lays out the dialog for choosing one item per pool, with the places on top, the current pool's
 * items below, then name, description and buttons. `OptBoxTip` reaches the parts by their `var`
 * names. The upper list is exactly three places wide, 3 × 110 + 2 × 26 = 382, and is shifted there
 * when a pack has fewer pools.
 */
import { OptItemCell } from '#classes';
import { Actions, Button, Dialog, ItemBox, whole } from '#kit';

/**
 * Without `isPlace` the cell has no `imgAdd` at all, which is why `OptItemCell` checks for that
 * node.
 */
const Choice = ({ side, isPlace }: { side: number; isPlace?: boolean }) => (
  <OptItemCell width={side} height={side} mouseEnabled>
    <picture name="selectBox" skin="cell-selected" left={-10} right={-10} top={-10} bottom={-10} visible={false} />
    <picture skin="cell-empty" {...whole} />
    <ItemBox name="ctn" side={side} />
    {isPlace && <picture name="imgAdd" skin="btn-plus" centerX={0} centerY={0} width={50} height={50} />}
  </OptItemCell>
);

/** One thing of each pool. */
export default (
  <Dialog title="自选礼包">
    <Button free var="btnClose" skin="btn-close" right={10} top={-10} />
    <box height={110}>
      <list
        var="listItem1"
        cell={<Choice side={110} isPlace />}
        columns={3}
        gapX={26}
        width={382}
        height={110}
        selectEnabled
      />
    </box>
    <list
      var="listItem2"
      cell={<Choice side={96} />}
      columns={4}
      gapX={28}
      gapY={16}
      width={470}
      height={208}
      scroll="vertical"
      selectEnabled
    />
    <label var="labName" height={36} size="name" bold textAlign="center" />
    <richText var="htmlDesc" width={470} height={90} wrap textAlign="center" />
    <Actions>
      <Button var="btnCancel" kind="neutral" label="返回" />
      <Button var="btnGet" label="确定" />
    </Actions>
  </Dialog>
);
