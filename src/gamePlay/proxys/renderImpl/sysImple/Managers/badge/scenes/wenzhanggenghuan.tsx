/*
 * Leaves the whole layout to ChoiceSheet and gives only the title.
 */
import { ChoiceSheet } from '#kit';

export default <ChoiceSheet title="选择纹章" />;
