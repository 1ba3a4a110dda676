import { ChoiceSheet } from '#kit';

export default <ChoiceSheet title="镶嵌宝石" />;
