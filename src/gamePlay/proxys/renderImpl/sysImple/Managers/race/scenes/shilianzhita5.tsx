import { TowerDoorCell } from '#classes';
import { DoorGallery } from '#kit';

/** All towers to climb. */
export default <DoorGallery title="登塔" list="listTower" as={TowerDoorCell} />;
