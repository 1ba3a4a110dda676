/*
 * Shows charms in a dialog as a scrolling grid; four cells of 112 and three gaps of 12 fill the
 * box's 484 exactly.
 */
import { Actions, Button, Dialog, whole } from '#kit';
import { charmCell } from './_charmCell';

export default (
  <Dialog title="运势图鉴">
    <box width={484} height={640}>
      <list
        var="listCharm"
        cell={charmCell}
        {...whole}
        columns={4}
        gapX={12}
        gapY={14}
        scroll="vertical"
        selectEnabled
      />
    </box>
    <Actions>
      <Button var="btnClose" kind="neutral" label="关闭" />
    </Actions>
  </Dialog>
);
