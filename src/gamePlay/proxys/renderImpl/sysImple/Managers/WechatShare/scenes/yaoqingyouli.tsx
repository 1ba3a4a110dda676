/*
 * Lays out the invitation panel: two tabs, a banner with the bonus text and the list of goals,
 * each under the var name that the manager reads from _ui.
 */
import { WechatShareListCell } from '#classes';
import { Banner, FullPanel, GoalList, GoalRow, Tabs } from '#kit';

/**
 * The order has to match TABS in the manager.
 */
const tabs = [
  { label: '今日邀友', dot: 'imgTipToday' },
  { label: '同舟', dot: 'imgTipAll' },
];

export default (
  <FullPanel title="分享有礼" coins={[]} tabs={<Tabs var="tabType" items={tabs} />}>
    <Banner art="skySail" title="船有空位">
      <label
        var="labGift"
        x={28}
        y={78}
        width={330}
        height={60}
        size="second"
        tone="soft"
        wrap
        text="喊朋友一起来，船家不加钱。"
      />
    </Banner>
    <GoalList var="listGoal" cell={<GoalRow as={WechatShareListCell} />} />
  </FullPanel>
);
