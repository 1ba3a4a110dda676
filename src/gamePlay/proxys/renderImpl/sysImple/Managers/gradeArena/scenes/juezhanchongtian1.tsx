import { Dialog, place, SubTabs } from '#kit';
import { BestFoe, SeasonChooser, SeasonFacts } from '#scenes/_seasons';

/** What the player has done in a season, or in all of them. */
export default (
  <Dialog title="战绩">
    <SubTabs var="tabRstType" items={['历来', '赛季']} />
    <SeasonChooser />
    <SeasonFacts />
    <BestFoe nobody="labNull">
      <label var="lab2" {...place(272, 70, 186, 30)} size="second" textAlign="right" />
      <label var="lab3" {...place(272, 102, 186, 30)} size="second" textAlign="right" />
    </BestFoe>
  </Dialog>
);
