/*
 * Lays out the rebates of a server's first days by tier, with the sum and time left.
 */
import { HadrowCell } from '#classes';
import { GoalRow } from '#kit';
import { Tiers } from './_tiers';

export default (
  <Tiers
    title="首日返利"
    art="belfry"
    words="开泽头两日，充了多少，钟都替你记着。"
    paid={{ label: '累计充值', var: 'labRechargedRMB' }}
    rest="labRestT"
    cell={<GoalRow as={HadrowCell} />}
  />
);
