import { DarkensSides } from '#classes';
import { Actions, Button, Dialog } from '#kit';

/** The server has sent the player away: nothing else can be tapped. */
export default (
  <box width={750} height={1334} top={0} bottom={0}>
    <picture skin="shield" left={0} right={0} top={0} bottom={0} mouseEnabled>
      <DarkensSides />
    </picture>
    <box centerX={0} centerY={0} width={640} height={420}>
      <Dialog title="断线">
        <label var="labDCTime" size="name" wrap height={68} textAlign="center" />
        <label var="labDCDesc" tone="soft" textAlign="center" />
        <Actions>
          <Button var="sureBtn" label="重新进入" />
        </Actions>
      </Dialog>
    </box>
  </box>
);
