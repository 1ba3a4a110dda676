import { Button, Row } from '#kit';
import { RankingPage } from './_ranking';

export default (
  <RankingPage
    top="listRank3"
    words="html1"
    gifts="listAward"
    count="labPNum"
    countName="labPTitle"
    help="btnintro1"
    list="btnRank"
    action="btnPrizeDraw"
    behind={<box free var="bgEff" x={339} y={330} width={1} height={1} />}
    buttons={
      <Row live centerX={0} height={72} gap={20} align="start">
        <Button var="btnRankAward" kind="mist" small width={190} label="" />
        <Button var="btnRankReward" kind="mist" small width={190} label="达标奖励" dot="imgTipGoals" />
        <Button var="btnBsGift" kind="mist" small width={190} label="">
          <label
            var="labBsGift"
            left={0}
            right={0}
            centerY={0}
            height={32}
            size="name"
            bold
            ground="ink"
            outline="mist"
            textAlign="center"
          />
        </Button>
      </Row>
    }
  >
    <richText var="labDesc" width={640} height={30} />
  </RankingPage>
);
