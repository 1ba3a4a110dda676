import { Actions, Button, Dialog, pickCell } from '#kit';

/** Chooses what is used up: for a `PickPanel`. */
export default (
  <Dialog>
    <label var="labCount" width={470} height={34} size="name" bold textAlign="center" />
    <box width={470} height={330}>
      <list
        var="listPick"
        cell={pickCell}
        left={10}
        top={0}
        bottom={0}
        width={450}
        columns={4}
        gapX={16}
        gapY={12}
        scroll="vertical"
        selectEnabled
      />
      <label var="labNone" left={0} right={0} centerY={0} height={30} tone="off" textAlign="center" />
    </box>
    <Actions>
      <Button var="btnSure" label="选好了" />
    </Actions>
  </Dialog>
);
