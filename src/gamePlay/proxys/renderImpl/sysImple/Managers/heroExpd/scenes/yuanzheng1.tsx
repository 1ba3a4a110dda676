import { HExpdHeroCell } from '#classes';
import { FullList, HeroLife, PlacedDialog } from '#kit';

/** Everybody on the way, with their wounds. */
export default (
  <PlacedDialog width={700} height={900} title="远行者">
    <FullList
      var="listHeros"
      cell={<HeroLife as={HExpdHeroCell} mouseEnabled />}
      columns={5}
      gapX={22}
      gapY={16}
      x={66}
      top={100}
      bottom={80}
      width={568}
      empty="英雄满30级，就能一起上路"
      ink="tea"
    />
    <picture var="imgTipMore" skin="arrow-down" centerX={0} bottom={44} visible={false} />
  </PlacedDialog>
);
