import { Button, Dialog, place, SubTabs } from '#kit';
import { BestFoe, SeasonChooser, SeasonFacts } from '#scenes/_seasons';

/** What somebody has done in a season, or in all. */
export default (
  <Dialog title="战绩">
    <label var="labName" height={36} size="name" bold textAlign="center" />
    <SubTabs var="tabRstType" items={['历来', '赛季']} />
    <SeasonChooser />
    <SeasonFacts />
    <BestFoe nobody="labNoFoeTip" />
    <box width={470} height={80} mouseThrough>
      <Button var="btnShare" kind="neutral" {...place(125, 0, 220, 80)} label="告诉大家" />
      <box var="boxShare" {...place(0, 0, 470, 80)} visible={false} mouseThrough>
        <Button var="btnShare1" kind="mist" small {...place(0, 4, 146, 72)} label="世界" />
        <Button var="btnShare2" kind="mist" small {...place(162, 4, 146, 72)} label="宗门" />
        <Button var="btnShare3" kind="mist" small {...place(324, 4, 146, 72)} label="跨泽" />
      </box>
    </box>
  </Dialog>
);
