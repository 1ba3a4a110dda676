import { CrossModeCell } from '#classes';
import { DoorGallery } from '#kit';

/** Doors to all modes among players. */
export default (
  <DoorGallery title="演武" list="listRifts" as={CrossModeCell}>
    <picture var="imgArrow" skin="arrow-down" centerX={0} bottom={6} visible={false} />
  </DoorGallery>
);
