import { Actions, Button, Dialog, FullList, Row } from '#kit';

const call = (
  <box width={470} height={76}>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    <label name="name" x={20} y={8} width={250} height={32} size="name" bold />
    <label name="what" x={20} y={40} width={250} height={28} size="second" tone="soft" />
    <label name="count" x={330} y={22} width={120} height={32} tone="notice" bold textAlign="right" />
  </box>
);

/** Members of the guild who build, and wait for a hand. */
export default (
  <Dialog title="同门帮忙">
    <box height={424}>
      <FullList
        empty="没有同门在等帮手"
        emptyVar="empty"
        ink="tea"
        var="playList"
        cell={call}
        left={0}
        right={0}
        top={0}
        height={424}
        gapY={10}
      />
    </box>
    <Row gap={6} justify="center">
      <label var="labAwd" width={180} size="second" tone="soft" textAlign="right" text="今天得到的情谊" />
      <label var="labAwdNum" width={50} bold tone="gain" textAlign="right" />
      <label var="labAwdTotal" width={80} tone="soft" />
    </Row>
    <Actions>
      <Button var="btnClose" kind="neutral" label="关闭" />
      <Button var="bth" label="都帮一把" />
    </Actions>
  </Dialog>
);
