/*
 * A plain choice sheet from the kit, with only its title set.
 */
import { ChoiceSheet } from '#kit';

export default <ChoiceSheet title="符文" />;
