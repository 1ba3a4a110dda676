import { WechatShareListCell } from '#classes';
import { FullPanel, GoalList, GoalRow, Tabs } from '#kit';

const tabs = [
  { label: '今日邀友', dot: 'imgTipToday' },
  { label: '同舟', dot: 'imgTipAll' },
];

export default (
  <FullPanel title="分享有礼" coins={[]} tabs={<Tabs var="tabType" items={tabs} />}>
    <label var="labGift" height={30} size="second" tone="soft" textAlign="center" text="船还有空位，喊朋友一起来" />
    <GoalList var="listGoal" cell={<GoalRow as={WechatShareListCell} />} />
  </FullPanel>
);
