import { LiveTaskCell } from '#classes';
import { Actions, Button, FullPanel, GoalList, GoalRow } from '#kit';

/** What is paid for while the player streams. */
export default (
  <FullPanel title="直播有礼" coins={[]}>
    <label height={30} size="second" tone="soft" textAlign="center" text="开播之后做的事才算数，每天从头算起" />
    <GoalList var="listTask" cell={<GoalRow as={LiveTaskCell} />} />
    <Actions>
      <Button var="btnLive" label="开始直播" />
    </Actions>
  </FullPanel>
);
