import { Section, Tip } from '#kit';
import { placeCell } from './_places';

/** What a battle array gives at one level. */
export default (
  <Tip>
    <Section pad={[28, 36, 8, 36]}>
      <label var="labName" size="head" bold tone="gilt" textAlign="center" />
      <label var="labDesc" size="second" tone="soft" textAlign="center" />
    </Section>
    <Section>
      <list var="listAttr" height={204} columns={3} gapX={8} gapY={8} cell={placeCell(164)} />
    </Section>
  </Tip>
);
