/*
 * Lays out a panel with two tabs whose pages lie on top of each other in one box. The share page
 * starts visible and the club page hidden; the layout itself doesn't switch them, so the code
 * behind the panel has to. The button below belongs to neither page and stays for both.
 */
import { GameClubCell, ShareRwdCell } from '#classes';
import { Actions, Banner, Button, FullPanel, GoalList, GoalRow, Tabs } from '#kit';
import rewardCell from '#scenes/rewardCell';

export default (
  <FullPanel title="游戏圈" coins={[]} tabs={<Tabs var="tabType" items={['分享', '游戏圈']} />}>
    <box grow>
      <box var="boxShare" left={0} right={0} top={0} bottom={0} flow="column" gap={18}>
        <Banner art="blossoms" title="分一点雾" words="每天分享一次，就有一份谢礼。">
          <list var="listRwd" cell={rewardCell} columns={4} gapX={12} x={26} y={108} width={390} height={88} />
        </Banner>
        <GoalList var="listInvite" cell={<GoalRow as={ShareRwdCell} />} />
      </box>
      <box var="boxClub" left={0} right={0} top={0} bottom={0} flow="column" gap={18} visible={false}>
        <Banner art="lotusPond" title="圈里坐坐" words="做完了回来，谢礼还温着。" />
        <GoalList var="listTask" cell={<GoalRow as={GameClubCell} />} />
      </box>
    </box>
    <Actions>
      <Button var="btnOper" label="分享" dot="shareTip" />
    </Actions>
  </FullPanel>
);
