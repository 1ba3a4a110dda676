import { Section, Tip, TipHead } from '#kit';
import wayRow from './_wayRow';

/** An item that is lacking, and where to get it. */
export default (
  <Tip>
    <TipHead>
      <label var="labType" size="second" />
    </TipHead>
    <Section var="boxDesc" pad={[4, 36, 10, 36]}>
      <richText var="labDesc" wrap height={31} />
    </Section>
    <Section var="boxWays" pad={[4, 36]}>
      <list var="listWay" cell={wayRow} height={84} gapY={10} />
    </Section>
  </Tip>
);
