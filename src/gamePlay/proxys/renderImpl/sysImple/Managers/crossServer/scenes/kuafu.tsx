import { CrossModeCell } from '#classes';
import { DoorRow, ModePlace } from '#kit';

/** Doors to all modes among players. */
export default (
  <ModePlace title="演武" picture="ui/modes/doorGallery.webp" help="">
    <list
      var="listRifts"
      cell={<DoorRow as={CrossModeCell} />}
      scroll="vertical"
      selectEnabled
      gapY={14}
      x={30}
      top={118}
      bottom={0}
      width={690}
    />
    <picture var="imgArrow" skin="arrow-down" centerX={0} bottom={6} visible={false} />
  </ModePlace>
);
