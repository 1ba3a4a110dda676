import { TrainingCell } from '#classes';
import { DoorRow, ModePlace } from '#kit';

/** Doors to all modes against monsters. */
export default (
  <ModePlace title="试炼场" picture="ui/modes/doorGallery.webp" help="">
    <list
      var="listRifts"
      cell={<DoorRow as={TrainingCell} />}
      scroll="vertical"
      selectEnabled
      gapY={14}
      x={30}
      top={118}
      bottom={0}
      width={690}
    />
  </ModePlace>
);
