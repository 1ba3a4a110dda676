import { HadrowCell } from '#classes';
import { GoalRow } from '#kit';
import { Tiers } from './_tiers';

const paid = { label: '累计充值', var: 'labRechargedRMB' };

export default (
  <Tiers title="首日返利" paid={paid} rest={{ label: '剩余', var: 'labRestT' }} cell={<GoalRow as={HadrowCell} />} />
);
