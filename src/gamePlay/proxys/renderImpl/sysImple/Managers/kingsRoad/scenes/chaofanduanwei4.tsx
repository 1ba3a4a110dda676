/*
 * Lays out a full panel of rewards by tier. The card on top shows the player's own tier and its
 * rewards, the tabs switch between two kinds of reward, and the list below draws its rows from the
 * template held in a constant.
 */
import { EditorImg, KRLevRwdCell } from '#classes';
import { Card, FullList, FullPanel, mineMark, place, Stakes, SubTabs } from '#kit';

/**
 * The name ends at 92 + 140 = 232, just where the rewards begin, so widening one means moving the
 * other.
 */
const tier = (
  <KRLevRwdCell width={678} height={112}>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    {mineMark({ x: 92, y: 70, width: 84 })}
    <EditorImg name="imgLev" {...place(10, 18, 76, 76)} />
    <label name="labLevName" {...place(92, 36, 140, 40)} size="name" bold />
    <Stakes name="listRwd" side={78} count={5} x={232} y={17} />
  </KRLevRwdCell>
);

/** What tiers give: once, and at the end of each season. */
export default (
  <FullPanel title="段位奖励" coins={[]} back="btnClose">
    <Card title="现在守住可得" height={150}>
      <label var="labCurLev" free x={22} y={66} width={190} height={40} size="name" bold />
      <Stakes var="listMyRwd" free side={76} count={5} x={238} y={56} />
    </Card>
    <SubTabs var="tabRwdType" items={['首次到达', '季末守住']} />
    <FullList var="listLevRwd" cell={tier} />
  </FullPanel>
);
