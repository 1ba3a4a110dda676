import { ItemBox, Section, Tip } from '#kit';
import { eggChance } from './_eggs';
import { BuildingHead, line } from './_tip';

const words = (
  <box width={508} height={32} ground="ink">
    <richText name="text" x={0} y={2} width={508} height={30} />
  </box>
);
const find = (
  <box width={116} height={138} ground="ink">
    <ItemBox name="item" x={13} y={0} side={90} />
    <richText name="lab" x={0} y={96} width={116} height={30} textAlign="center" />
  </box>
);

/** Tells what a building makes and finds. */
export default (
  <Tip>
    <BuildingHead />
    <Section var="cardBox" pad={[4, 36, 8, 36]}>
      <list var="cardList" cell={line} width={508} height={34} gapY={4} />
    </Section>
    <Section var="buff" pad={[4, 36, 8, 36]}>
      <list var="buffList" cell={words} width={508} height={32} gapY={4} />
    </Section>
    <Section var="specialBox" pad={[8, 36, 8, 36]}>
      <label size="second" tone="soft" text="偶尔还会发现" />
      <list var="specialList" cell={find} columns={4} width={508} height={138} gapX={14} gapY={6} />
    </Section>
    <Section var="petEggBox" pad={[8, 36, 8, 36]}>
      <label size="second" tone="soft" text="每小时一枚，会是" />
      <list var="petEggList" cell={eggChance} width={508} height={44} gapY={4} />
    </Section>
  </Tip>
);
