import { EventPage, GoalList, RoundButton } from '#kit';

/** Between the time and whoever stands in the banner. */
const ranking = { free: true, y: 104, ground: 'ink', scaleX: 0.82, scaleY: 0.82 } as const;

export default (
  <EventPage>
    <GoalList var="listRwd" />
    <RoundButton {...ranking} var="btnRwd" picture="mark-rank" label="榜单" x={318} />
    <RoundButton {...ranking} var="btnRank" picture="chest" label="排名奖励" x={410} />
  </EventPage>
);
