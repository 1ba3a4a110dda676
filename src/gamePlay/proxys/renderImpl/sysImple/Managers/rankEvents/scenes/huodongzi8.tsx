import { Button, Row } from '#kit';
import { RankingPage } from './_ranking';

export default (
  <RankingPage
    top="listRank"
    words="htmlDesc"
    gifts="listRwd"
    count="labNum"
    countName="labNumTitle"
    help="btnIntro"
    list="labRankDetail"
    action="btnStone"
    buttons={
      <Row live centerX={0} height={72} gap={20} align="start">
        <Button var="btnRwd" kind="mist" small width={190} label="" />
        <Button var="btnGift" kind="mist" small width={190} label="礼包" />
      </Row>
    }
  />
);
