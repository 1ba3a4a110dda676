import { RecruitDeliveryTaskCell } from '#classes';
import { Column, GoalList, GoalRow, PlacedDialog } from '#kit';

/** What so many draws bring. */
export default (
  <PlacedDialog width={730} height={860} title="鸣钟送礼">
    <Column left={60} right={60} top={100} bottom={80}>
      <GoalList var="listRwd" cell={<GoalRow as={RecruitDeliveryTaskCell} width={610} />} />
    </Column>
  </PlacedDialog>
);
