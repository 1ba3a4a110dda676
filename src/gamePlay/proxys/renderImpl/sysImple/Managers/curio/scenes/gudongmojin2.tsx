import { CurioRwdBox } from '#classes';
import { Actions, Button, Dialog, ItemBox, Progress, Row } from '#kit';

const reward = (
  <CurioRwdBox width={90} height={180}>
    <ItemBox name="ctn" side={90} />
    <picture name="got" skin="check-on" x={44} y={44} width={44} height={44} visible={false} />
    <label name="labNeed" x={0} y={94} width={90} height={28} size="second" bold textAlign="center" />
    <Button name="btnGet" kind="gold" small x={0} y={124} width={90} height={54} label="领取" />
  </CurioRwdBox>
);

/** Rewards for many digs. */
export default (
  <Dialog title="寻宝目标">
    <Row height={36} gap={10} justify="center">
      <label var="labCountTip" width={110} tone="soft" textAlign="right" />
      <label var="labCount" width={90} size="name" bold tone="notice" />
    </Row>
    <label var="labTip" size="second" tone="soft" textAlign="center" visible={false} />
    <box height={220}>
      <Progress var="proVal" skin="progress-gold" x={0} y={0} width={470} />
      <list
        var="listItem"
        cell={reward}
        columns={6}
        rows={1}
        gapX={14}
        scroll="horizontal"
        x={0}
        y={34}
        width={470}
        height={180}
      />
    </box>
    <Actions>
      <Button var="btnClose" label="关闭" />
    </Actions>
  </Dialog>
);
