/*
 * Fills the shared tier layout with a title, art, words and the cell for its rows.
 */
import { ZSHLCell } from '#classes';
import { GoalRow } from '#kit';
import { Tiers } from './_tiers';

export default (
  <Tiers
    title="至尊好礼"
    art="geodes"
    words="石头开了口，里面都是给你留的。"
    paid={{ label: '本轮充值', var: 'labRechargedRMB' }}
    rest="labRest"
    cell={<GoalRow as={ZSHLCell} />}
  />
);
