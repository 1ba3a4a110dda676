import { Actions, Button } from '#kit';
import { Sheet } from './_dialogs';

/** A message while the player logs in. */
export default (
  <box width={750} height={1334} top={0} bottom={0}>
    <Sheet title="提示">
      <label var="labMsg" size="name" wrap height={110} textAlign="center" />
      <Actions>
        <Button var="btnCancel" kind="neutral" label="取消" visible={false} />
        <Button var="btnSure" label="确定" />
      </Actions>
    </Sheet>
  </box>
);
