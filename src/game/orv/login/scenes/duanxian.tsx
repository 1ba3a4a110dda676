import { Actions, Button } from '#kit';
import { Sheet } from './_dialogs';

/** The connection is lost: it comes back by itself, or by a tap. */
export default (
  <box width={750} height={1334} top={0} bottom={0}>
    <Sheet title="断线">
      <label var="labMsg" size="name" wrap height={76} textAlign="center" />
      <box height={80}>
        <picture
          var="imgWait"
          skin="btn-round"
          centerX={0}
          centerY={0}
          width={80}
          height={80}
          anchorX={0.5}
          anchorY={0.5}
        >
          <picture skin="spinner-ring" x={6} y={6} width={68} height={68} />
        </picture>
        <box var="boxAsk" left={0} right={0} top={0} height={80} visible={false}>
          <Actions>
            <Button var="btnReload" kind="neutral" label="重新进入" />
            <Button var="btnRetry" label="重新连接" />
          </Actions>
        </box>
      </box>
    </Sheet>
  </box>
);
