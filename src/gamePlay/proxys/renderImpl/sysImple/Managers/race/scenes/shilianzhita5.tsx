import { TowerDoorCell } from '#classes';
import { DoorRow, ModePlace } from '#kit';

/** All towers to climb. */
export default (
  <ModePlace title="登塔" picture="ui/modes/doorGallery.webp" help="">
    <list
      var="listTower"
      cell={<DoorRow as={TowerDoorCell} />}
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
