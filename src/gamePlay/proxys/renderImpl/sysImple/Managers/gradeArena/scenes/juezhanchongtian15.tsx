import { GradeIdolCell } from '#classes';
import { PodiumPanel } from '#kit';

/** The first three, to be admired. */
export default (
  <PodiumPanel title="巅峰三甲" as={GradeIdolCell} honours sheet={166}>
    <label var="labTime" height={34} size="second" tone="soft" textAlign="center" />
    <label var="labHint" height={60} tone="soft" wrap textAlign="center" />
  </PodiumPanel>
);
