import { MythLuckBox } from '#classes';
import { Column, GoalList, GoalRow, PlacedDialog, place } from '#kit';

/** Rewards for those who have bought enough jade besides. */
export default (
  <PlacedDialog title="神话赏" width={640} height={880}>
    <richText var="htmlDesc" {...place(56, 88, 528, 34)} textAlign="center" />
    <label {...place(56, 126, 100, 32)} bold text="已充值" />
    <label var="labCharge" {...place(140, 126, 130, 32)} bold tone="notice" />
    <label var="labNeed" {...place(270, 126, 314, 32)} size="second" tone="soft" textAlign="right" />
    <Column {...place(56, 170, 528, 636)}>
      <GoalList var="listItem" cell={<GoalRow as={MythLuckBox} width={528} />} />
    </Column>
    <picture var="imgTipNext" skin="arrow-down" {...place(302, 812, 36, 36)} visible={false} />
  </PlacedDialog>
);
