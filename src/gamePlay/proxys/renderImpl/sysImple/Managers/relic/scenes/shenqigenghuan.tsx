/*
 * A picker titled for choosing a relic, with RelicOperCell as its cell.
 */
import { RelicOperCell } from '#classes';
import { TakenPicker } from '#scenes/_taken';

export default <TakenPicker title="选择法器" as={RelicOperCell} list="listRelic" />;
