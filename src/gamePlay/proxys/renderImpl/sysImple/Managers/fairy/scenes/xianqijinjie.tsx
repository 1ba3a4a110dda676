import { RaiseSheet } from '#kit';

export default <RaiseSheet title="仙器进阶" label="进阶" />;
