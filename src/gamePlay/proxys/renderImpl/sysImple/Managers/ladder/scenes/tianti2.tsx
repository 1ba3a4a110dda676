import { LadderReportBox, RoleInfoBox } from '#classes';
import { Actions, Button, Caption, Dialog, FullList } from '#kit';

const side = (name: string, x: number) => (
  <RoleInfoBox name={name} x={x} y={10} width={220} height={96}>
    <picture name="imgHead" x={8} y={8} width={60} height={60} />
    <picture name="border" skin="avatar-frame" width={76} height={76} />
    <Caption name="lev" x={8} y={54} width={62} height={24} size="note" textAlign="right" />
    <label name="labName" x={88} y={4} width={132} height={30} size="second" bold />
    <label name="labRank" x={88} y={34} width={80} height={26} size="note" tone="soft" />
    <picture name="imgState" x={162} y={30} width={50} height={50} />
  </RoleInfoBox>
);
const record = (
  <LadderReportBox width={470} height={152}>
    <picture skin="card" left={0} right={0} top={0} bottom={0} />
    {side('boxLeft', 10)}
    {side('boxRight', 240)}
    <label name="labTime" x={16} y={112} width={110} height={26} size="note" tone="soft" />
    <checkBox name="checkSkip" skin="check" x={150} y={97} hitArea={[0, -12, 180, 72]} />
    <label x={206} y={105} width={110} height={32} size="second" text="跳过战斗" />
    <Button name="btnLook" kind="mist" small x={346} y={96} width={112} height={50} label="回放" />
  </LadderReportBox>
);

export default (
  <Dialog title="战报" height={940}>
    <FullList var="listRecord" cell={record} gapY={10} empty="梯上还没有你的脚印" ink="cat" />
    <Actions>
      <Button var="btnClose" kind="neutral" label="关闭" />
    </Actions>
  </Dialog>
);
