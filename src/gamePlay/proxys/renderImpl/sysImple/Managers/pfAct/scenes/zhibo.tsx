import { LiveTaskCell } from '#classes';
import { Actions, Button, FullList, FullPanel, GoalRow } from '#kit';

/** What is paid for while the player streams. */
export default (
  <FullPanel title="直播有礼" coins={[]}>
    <label height={30} size="second" tone="soft" textAlign="center" text="开播之后做的事才算数，每天从头算起" />
    <FullList var="listTask" cell={<GoalRow as={LiveTaskCell} />} gapY={12} />
    <Actions>
      <Button var="btnLive" label="开始直播" />
    </Actions>
  </FullPanel>
);
