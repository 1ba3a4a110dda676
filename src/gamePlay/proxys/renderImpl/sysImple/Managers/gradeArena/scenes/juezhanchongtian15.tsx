import { GradeIdolCell } from '#classes';
import { Button, place, RankingPanel, whole } from '#kit';

/** The first three, to be admired. */
export default (
  <RankingPanel title="巅峰三甲" as={GradeIdolCell}>
    <label var="labTime" height={34} size="second" tone="soft" textAlign="center" />
    {[0, 1, 2].map((i) => (
      <box height={112} mouseThrough>
        <picture skin="row" {...whole} />
        <picture skin={`rank-${i + 1}` as 'rank-1'} {...place(22, 26, 60, 60)} />
        <label var={`labName${i}`} {...place(102, 36, 260, 40)} size="name" bold />
        <picture var={`imgThumb${i}`} skin="mark-thumb" {...place(372, 38, 36, 36)} />
        <label var={`labWorship${i}`} {...place(416, 36, 100, 40)} size="name" bold />
        <Button var={`btnWorship${i}`} small {...place(516, 20, 146, 72)} label="膜拜" />
      </box>
    ))}
    <label var="labHint" height={60} size="second" tone="soft" wrap textAlign="center" />
  </RankingPanel>
);
