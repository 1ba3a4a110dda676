import { PlacedDialog, SubTabs } from '#kit';
import { RunCamps, RunHero } from './_run';

/** All heroes that the run can have. */
export default (
  <PlacedDialog width={740} height={1080} title="英雄池">
    <RunCamps x={52} y={92} />
    <SubTabs
      var="tabStar"
      x={52}
      y={172}
      width={636}
      gap={4}
      items={['5星', '6星', '8星', '11星', '凡蜕境', '化神境']}
    />
    <list
      var="listCard"
      cell={<RunHero />}
      columns={5}
      gapX={18}
      gapY={10}
      scroll="vertical"
      selectEnabled
      x={54}
      top={262}
      bottom={66}
      width={632}
    />
    <picture var="imgArrow" skin="arrow-down" centerX={0} bottom={40} visible={false} />
  </PlacedDialog>
);
