import { VipNewGiftCell } from '#classes';
import { VipRewards } from './_vipReward';

export default <VipRewards title="等级礼包" as={VipNewGiftCell} list="listRwds" />;
