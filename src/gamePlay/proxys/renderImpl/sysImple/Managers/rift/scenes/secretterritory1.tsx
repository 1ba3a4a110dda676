import { RiftCell } from '#classes';
import { DoorGallery } from '#kit';

/** Doors to all secret realms. */
export default <DoorGallery title="裂隙" list="listRifts" as={RiftCell} />;
