import { Row } from '#kit';
import { Door, RacePage } from './_race';

/** Who has spent most across servers. */
export default (
  <RacePage
    help="btnIntro"
    count="labVal"
    countName="labTitle"
    action="btnRwd"
    label="排名奖励"
    doors={
      <Row free live x={44} y={1084} height={110} gap={18} align="start">
        <Door var="btnAll" picture="entry-rank" label="榜单" />
      </Row>
    }
  />
);
