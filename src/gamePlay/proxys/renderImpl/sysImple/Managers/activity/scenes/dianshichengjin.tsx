import { EventPage, GoalList, RoundButton } from '#kit';

/** Whoever stands in the banner keeps their face. */
const ranking = { free: true, x: 596, ground: 'ink', scaleX: 0.86, scaleY: 0.86 } as const;

export default (
  <EventPage>
    <GoalList var="listRwd" />
    <RoundButton {...ranking} var="btnRwd" picture="mark-rank" label="排行榜" y={8} />
    <RoundButton {...ranking} var="btnRank" picture="chest" label="排名奖励" y={106} />
  </EventPage>
);
