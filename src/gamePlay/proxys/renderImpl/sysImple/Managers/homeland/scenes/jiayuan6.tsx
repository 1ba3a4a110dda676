import { Section, Tip } from '#kit';
import { eggChance } from './_eggs';

/** How often the nest lays which eggs. */
export default (
  <Tip>
    <Section var="boxHead" pad={[32, 36, 8, 36]}>
      <label size="head" bold text="下蛋概率" />
      <label size="second" tone="soft" text="暖巢崖每小时下一枚蛋，灵宠帮忙时好蛋更多" />
    </Section>
    <Section pad={[8, 36, 12, 36]}>
      <list var="listRate" cell={eggChance} width={508} height={44} gapY={6} />
    </Section>
  </Tip>
);
