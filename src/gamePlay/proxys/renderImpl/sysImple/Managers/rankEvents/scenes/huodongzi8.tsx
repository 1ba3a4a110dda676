import { Row } from '#kit';
import { Door, RacePage } from './_race';

export default (
  <RacePage
    help="btnIntro"
    count="labNum"
    countName="labNumTitle"
    action="btnStone"
    doors={
      <Row free live x={44} y={1084} height={110} gap={18} align="start">
        <Door var="labRankDetail" picture="entry-rank" label="榜单" />
        <Door var="btnRwd" picture="chest" label="榜单奖励" />
        <Door var="btnGift" picture="nav-bag" label="礼包" />
      </Row>
    }
  />
);
