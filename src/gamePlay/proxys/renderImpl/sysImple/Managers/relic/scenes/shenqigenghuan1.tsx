import { SubRelicOperCell } from '#classes';
import { RelicPicker } from './_choice';

export default <RelicPicker title="融入法器" as={SubRelicOperCell} />;
