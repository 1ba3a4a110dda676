import { Row } from '#kit';
import { Door, RacePage } from './_race';

export default (
  <RacePage
    help="btnintro1"
    count="labPNum"
    countName="labPTitle"
    action="btnPrizeDraw"
    doors={
      <Row free live x={44} y={1084} height={110} gap={18} align="start">
        <Door var="btnRank" picture="entry-rank" label="榜单" />
        <Door var="btnRankAward" picture="chest-open" label="榜单奖励" />
        <Door var="btnRankReward" picture="chest" label="达标奖励" dot="imgTipGoals" />
        <Door var="btnBsGift" picture="nav-bag" label="礼包" />
      </Row>
    }
  />
);
