import { TotalChargeCell } from '#classes';
import { Column, GoalList, GoalRow, PlacedDialog } from '#kit';

/** The milestones of a track. */
export default (
  <PlacedDialog width={700} height={980} title="积分奖励" titleVar="labPanelTitle">
    <Column left={60} right={60} top={100} bottom={84}>
      <GoalList var="rewards" cell={<GoalRow as={TotalChargeCell} width={580} />} />
    </Column>
  </PlacedDialog>
);
