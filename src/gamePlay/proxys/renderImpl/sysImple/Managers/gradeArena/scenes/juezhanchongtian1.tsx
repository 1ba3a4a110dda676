import { Card, Dialog, Fact, place, SubTabs } from '#kit';
import { BestFoe, SeasonChooser } from '#scenes/_seasons';

/** What the player has done in a season, or in all of them. */
export default (
  <Dialog title="战绩">
    <SubTabs var="tabRstType" items={['历来', '赛季']} />
    <SeasonChooser />
    <Card>
      <Fact label="段位" value="labLev" />
      <Fact label="积分" value="labPoints" />
      <Fact label="名次" value="labRank" />
      <Fact label="最高段位" value="labTopLev" />
      <Fact label="最高积分" value="labTopPoints" />
      <Fact label="胜场" value="labWinT" />
      <Fact label="胜率" value="labWinRate" />
      <Fact label="最长连胜" value="labComboWin" />
      <Fact label="最高伤害" value="labTopDmg" />
    </Card>
    <BestFoe nobody="labNull">
      <label var="lab2" {...place(272, 70, 186, 30)} size="second" textAlign="right" />
      <label var="lab3" {...place(272, 102, 186, 30)} size="second" textAlign="right" />
    </BestFoe>
  </Dialog>
);
