/*
 * Lays out the dialog for picking copies: a count on top, a scrolling grid of four columns and a
 * button to confirm. The words for an empty list share the grid's box and lie over it.
 */
import { Actions, Button, Dialog, pickCell } from '#kit';

export default (
  <Dialog title="选择纹章">
    <label var="labCount" width={470} size="name" bold textAlign="center" />
    <box width={470} height={330}>
      <list
        var="listCopy"
        cell={pickCell}
        left={10}
        top={0}
        width={450}
        height={330}
        columns={4}
        gapX={16}
        gapY={12}
        scroll="vertical"
        selectEnabled
      />
      <label
        var="labNone"
        left={0}
        right={0}
        top={120}
        height={30}
        tone="off"
        textAlign="center"
        text="没有未升级的同名纹章"
      />
    </box>
    <Actions>
      <Button var="btnSure" label="选好了" />
    </Actions>
  </Dialog>
);
