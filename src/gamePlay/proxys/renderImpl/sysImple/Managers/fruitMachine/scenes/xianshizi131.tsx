import { FruitMachineBox } from '#classes';
import { PlacedDialog, place, RankRewardRow } from '#kit';

/** What the seat at the sluice gives. */
export default (
  <PlacedDialog title="主位犒赏" width={640} height={880}>
    <label
      {...place(60, 92, 520, 60)}
      size="second"
      tone="soft"
      wrap
      text="磨出大奖的人坐上主位，直到下一位来，最多坐30分钟。坐得越久，离座时随信送来的越好。"
    />
    <list
      var="listRwd"
      {...place(60, 164, 520, 650)}
      gapY={10}
      scroll="vertical"
      cell={<RankRewardRow as={FruitMachineBox} gifts={4} width={520} />}
    />
  </PlacedDialog>
);
