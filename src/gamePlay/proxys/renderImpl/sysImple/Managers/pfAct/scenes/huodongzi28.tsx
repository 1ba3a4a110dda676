/*
 * Lays out the day's rebates by tier, with the day's sum and the time left.
 */
import { DRFLCell } from '#classes';
import { GoalRow } from '#kit';
import { Tiers } from './_tiers';

export default (
  <Tiers
    title="单日返利"
    art="smithy"
    words="趁炉子还热，今天的账今天还。"
    paid={{ label: '今日充值', var: 'labDayRecharge' }}
    rest="labTime"
    cell={<GoalRow as={DRFLCell} />}
  />
);
