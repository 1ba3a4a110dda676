import { RaiseSheet } from '#kit';

/** Raises a constellation. */
export default <RaiseSheet title="星宿升星" label="升星" />;
