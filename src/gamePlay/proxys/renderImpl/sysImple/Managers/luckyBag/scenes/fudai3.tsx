import { LuckyWelfareBagSvrPointBox } from '#classes';
import { Column, GoalList, GoalRow, PlacedDialog, place } from '#kit';

/** Rewards for the bags that everybody has opened together. */
export default (
  <PlacedDialog title="全泽福袋" width={700} height={1000}>
    <label
      {...place(60, 92, 580, 30)}
      size="second"
      tone="soft"
      textAlign="center"
      text="全泽一同解开福袋，本期充值达标的都有份。"
    />
    <Column left={60} right={60} top={134} bottom={92}>
      <GoalList var="lisgRwd" cell={<GoalRow as={LuckyWelfareBagSvrPointBox} width={580} />} />
    </Column>
    <picture var="imgArrow" skin="arrow-down" centerX={0} bottom={56} visible={false} />
  </PlacedDialog>
);
