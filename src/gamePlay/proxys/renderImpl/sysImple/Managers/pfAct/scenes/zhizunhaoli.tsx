import { ZSHLCell } from '#classes';
import { GoalRow } from '#kit';
import { Tiers } from './_tiers';

const paid = { label: '本轮充值', var: 'labRechargedRMB' };

export default <Tiers title="至尊好礼" paid={paid} cell={<GoalRow as={ZSHLCell} />} />;
