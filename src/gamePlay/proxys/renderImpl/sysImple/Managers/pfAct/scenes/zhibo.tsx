import { LiveTaskCell } from '#classes';
import { Actions, Banner, Button, FullPanel, GoalList, GoalRow } from '#kit';

/** What is paid for while the player streams. */
export default (
  <FullPanel title="直播有礼" coins={[]}>
    <Banner art="drums" title="锣鼓开场" words="开播之后做的事才算数，每天从头算起。" />
    <GoalList var="listTask" cell={<GoalRow as={LiveTaskCell} />} />
    <Actions>
      <Button var="btnLive" label="开始直播" />
    </Actions>
  </FullPanel>
);
