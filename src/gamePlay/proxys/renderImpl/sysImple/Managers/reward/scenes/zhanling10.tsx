import { Dialog, PriceButton } from '#kit';
import { Rewards } from './_rewards';

export default (
  <Dialog title="高级战令">
    <Rewards list="listAllRwd" title="全部奖励" left="imgLeftAll" right="imgRightAll" />
    <PriceButton var="btnBuy" width={296} label="" />
  </Dialog>
);
