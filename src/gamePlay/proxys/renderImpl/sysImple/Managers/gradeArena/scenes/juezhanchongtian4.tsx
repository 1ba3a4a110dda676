import { Card, FullList, FullPanel, place, Stakes, SubTabs } from '#kit';
import { gift } from './_gift';

/** What grades give: once, and at the end of each season. */
export default (
  <FullPanel title="段位奖励" coins={[]}>
    <Card title="我的段位" height={150}>
      <label var="labCurLev" free {...place(22, 50, 210, 40)} size="name" bold />
      <label var="labSeasonRwd" free {...place(22, 94, 210, 30)} size="second" tone="soft" text="守到季末可得" />
      <label var="labFirstDesc" free {...place(22, 94, 210, 30)} size="second" tone="soft" text="首次到达给一次" />
      <Stakes var="listMyRwd" free side={76} count={5} x={248} y={52} />
    </Card>
    <SubTabs var="tabRwdType" items={['首次到达', '季末守住']} />
    <FullList var="listLevRwd" cell={gift} />
    <picture free var="imgTipMore" skin="arrow-down" centerX={0} bottom={-14} visible={false} />
  </FullPanel>
);
