import { VipWelfareCell } from '#classes';
import { VipRewards } from './_vipReward';

export default <VipRewards title="每日福利" as={VipWelfareCell} list="listVip" />;
