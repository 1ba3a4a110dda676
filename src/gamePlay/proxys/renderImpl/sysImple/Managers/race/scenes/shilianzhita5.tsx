import { TowerDoorCell } from '#classes';
import { DoorGallery } from '#kit';

/** All towers to climb. */
export default <DoorGallery title="试炼塔" list="listTower" as={TowerDoorCell} />;
