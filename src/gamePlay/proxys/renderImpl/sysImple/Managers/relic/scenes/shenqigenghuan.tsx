import { RelicOperCell } from '#classes';
import { RelicPicker } from './_choice';

export default <RelicPicker title="选择法器" as={RelicOperCell} />;
