/*
 * Lays out the sheet on which a skin is raised.
 */
import { RaiseSheet } from '#kit';

export default <RaiseSheet title="皮肤升级" label="升级" />;
