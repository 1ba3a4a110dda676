import { Section, Tip } from '#kit';
import itemCell from '#scenes/itemCell';

/** The cards that would be used. */
export default (
  <Tip>
    <Section var="boxTime" pad={[36, 36, 8, 36]}>
      <label size="second" tone="soft" text="会用掉这些，一共快" />
      <label var="time" size="head" bold tone="gain" />
    </Section>
    <Section var="boxCards" pad={[8, 36, 12, 36]}>
      <list var="cardList" cell={itemCell} columns={4} width={508} height={100} gapX={20} gapY={12} />
    </Section>
  </Tip>
);
