import { HExpdHeroCell } from '#classes';
import { HeroLife, PlacedDialog } from '#kit';

/** Everybody on the way, with their wounds. */
export default (
  <PlacedDialog width={700} height={900} title="远行者">
    <list
      var="listHeros"
      cell={<HeroLife as={HExpdHeroCell} mouseEnabled />}
      scroll="vertical"
      columns={5}
      gapX={22}
      gapY={16}
      x={66}
      top={100}
      bottom={80}
      width={568}
    />
    <picture var="imgTipMore" skin="arrow-down" centerX={0} bottom={44} visible={false} />
  </PlacedDialog>
);
