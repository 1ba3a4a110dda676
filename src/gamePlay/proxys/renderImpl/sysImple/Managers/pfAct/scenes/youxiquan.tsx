import { GameClubCell, ShareRwdCell } from '#classes';
import { Actions, Button, Card, FullPanel, GoalList, GoalRow, Tabs } from '#kit';
import rewardCell from '#scenes/rewardCell';

export default (
  <FullPanel title="游戏圈" coins={[]} tabs={<Tabs var="tabType" items={['分享', '游戏圈']} />}>
    <box grow>
      <box var="boxShare" left={0} right={0} top={0} bottom={0} flow="column" gap={18}>
        <Card title="把今天的雾分给朋友">
          <label size="second" tone="soft" text="每天分享一次，就有一份谢礼" />
          <list var="listRwd" cell={rewardCell} columns={5} gapX={14} height={88} />
        </Card>
        <GoalList var="listInvite" cell={<GoalRow as={ShareRwdCell} />} />
      </box>
      <box var="boxClub" left={0} right={0} top={0} bottom={0} flow="column" gap={18} visible={false}>
        <label height={30} size="second" tone="soft" textAlign="center" text="去游戏圈里坐坐，做完了回来领谢礼" />
        <GoalList var="listTask" cell={<GoalRow as={GameClubCell} />} />
      </box>
    </box>
    <Actions>
      <Button var="btnOper" label="分享" dot="shareTip" />
    </Actions>
  </FullPanel>
);
