import { Button, Card, Dialog, Fact, SubTabs } from '#kit';

/** What somebody has done in a season, or in all. */
export default (
  <Dialog title="战绩">
    <label var="labName" height={40} size="name" bold textAlign="center" />
    <SubTabs var="tabRstType" items={['本赛季', '历来']} />
    <Card>
      <Fact label="战斗" value="labPlay" />
      <Fact label="胜场" value="labWinT" />
      <Fact label="胜率" value="labWinRate" />
      <Fact label="最长连胜" value="labComboWin" />
      <Fact label="最高段位" value="labTopLev" />
      <Fact label="最高积分" value="labTopPoints" />
      <Fact label="最高伤害" value="labTopDmg" />
      <Fact label="最强对手" value="labFoeName" />
    </Card>
    <Button var="btnShare" kind="neutral" label="告诉大家" />
  </Dialog>
);
