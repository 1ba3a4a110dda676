/*
 * Lays out the task page: three tabs with red dots above one list.
 */
import { EventPage, GoalList, SubTabs } from '#kit';

/**
 * In the order of `KINDS` in `AppraisalTaskAct`, which picks goals by tab index.
 */
const kinds = [
  { label: '开石', dot: 'rdAppraisal' },
  { label: '每日', dot: 'rdDaily' },
  { label: '定钱', dot: 'rdConsume' },
];

/** What the appraiser asks for. */
export default (
  <EventPage>
    <SubTabs var="tab" items={kinds} />
    <GoalList var="listRwd" />
  </EventPage>
);
