import { Button, EventPage, FullList, GoalRow } from '#kit';

export default (
  <EventPage>
    <FullList var="listRwd" cell={<GoalRow />} gapY={12} />
    <Button free var="btnRank" kind="neutral" small x={370} y={130} width={138} label="排名奖励" />
    <Button free var="btnRwd" kind="neutral" small x={520} y={130} width={138} label="排行榜" />
  </EventPage>
);
