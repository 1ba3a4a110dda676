/*
 * Gives `RaiseSheet` a title and a label, nothing more.
 */
import { RaiseSheet } from '#kit';

export default <RaiseSheet title="运势进阶" label="进阶" />;
