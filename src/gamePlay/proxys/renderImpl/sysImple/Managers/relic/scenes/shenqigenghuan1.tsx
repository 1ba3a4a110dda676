/*
 * A picker for relics to fuse, four rows, with SubRelicOperCell.
 */
import { SubRelicOperCell } from '#classes';
import { TakenPicker } from '#scenes/_taken';

export default <TakenPicker title="融入法器" as={SubRelicOperCell} list="listRelic" rows={4} />;
