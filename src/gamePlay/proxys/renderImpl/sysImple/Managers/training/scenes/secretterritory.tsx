import { TrainingCell } from '#classes';
import { DoorGallery } from '#kit';

/** Doors to all modes against monsters. */
export default <DoorGallery title="试炼场" list="listRifts" as={TrainingCell} />;
