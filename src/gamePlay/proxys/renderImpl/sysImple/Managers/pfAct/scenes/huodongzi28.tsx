import { DRFLCell } from '#classes';
import { GoalRow } from '#kit';
import { Tiers } from './_tiers';

const paid = { label: '今日充值', var: 'labDayRecharge' };

export default (
  <Tiers title="单日返利" paid={paid} rest={{ label: '剩余', var: 'labTime' }} cell={<GoalRow as={DRFLCell} />} />
);
