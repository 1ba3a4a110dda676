import { AdaptList } from '#classes';
import { Actions, Button, Dialog } from '#kit';
import rewardCell from '#scenes/rewardCell';

/** Asks before a find is taken. */
export default (
  <Dialog title="领下福袋">
    <label var="labDesc" width={450} height={72} textAlign="center" wrap />
    <box width={450} height={110}>
      <AdaptList var="listItem" centerX={0} y={0} width={88} height={110} columns={4} rows={1} cell={rewardCell} />
    </box>
    <Actions>
      <Button var="btnCancel" kind="neutral" label="再看看" />
      <Button var="btnSure" label="领下" />
    </Actions>
  </Dialog>
);
