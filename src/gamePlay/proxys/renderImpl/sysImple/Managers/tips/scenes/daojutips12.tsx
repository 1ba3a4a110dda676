import { Section, Tip, TipHead } from '#kit';
import chipRow from './_chipRow';
import heldRow from './_heldRow';
import wayRow from './_wayRow';

/** Where to get an item. */
export default (
  <Tip>
    <TipHead>
      <label var="labType" size="second" />
    </TipHead>
    <Section var="boxDesc" pad={[4, 36, 14, 36]}>
      <richText var="labDesc" wrap height={62} />
    </Section>
    <Section var="boxChip" pad={[4, 36, 14, 36]}>
      <list var="listChip" cell={chipRow} scroll="vertical" height={220} gapY={0} />
    </Section>
    <Section var="boxHeld" pad={[8, 36, 0, 36]}>
      <list var="listHeld" cell={heldRow} scroll="vertical" height={84} gapY={10} />
    </Section>
    <Section var="boxWays" pad={[8, 36]}>
      <label size="second" tone="gilt" text="获取途径" />
      <list var="listWay" cell={wayRow} scroll="vertical" height={180} gapY={10} />
      <picture var="imgMore" free skin="arrow-down" right={10} bottom={14} width={28} height={28} />
    </Section>
  </Tip>
);
