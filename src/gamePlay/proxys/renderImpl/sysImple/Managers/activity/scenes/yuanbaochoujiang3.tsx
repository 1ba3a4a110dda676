/*
 * The kit's PackPage as a scene, with no props set.
 */
import { PackPage } from '#kit';

export default <PackPage />;
