import { RaiseSheet } from '#kit';

export default <RaiseSheet title="仙器强化" label="强化" repeats />;
