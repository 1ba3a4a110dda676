/*
 * Gives `ChoiceSheet` its title and leaves the layout to it.
 */
import { ChoiceSheet } from '#kit';

export default <ChoiceSheet title="更换运势" />;
