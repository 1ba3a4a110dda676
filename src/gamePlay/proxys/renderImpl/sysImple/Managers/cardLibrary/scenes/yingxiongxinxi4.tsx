import { Section, Tip } from '#kit';

/** What the altar adds to a hero. */
export default (
  <Tip>
    <Section pad={[30, 36, 10, 36]}>
      <label size="head" bold tone="gilt" textAlign="center" text="封神属性" />
    </Section>
    <Section var="boxAttrs" flow={undefined} height={70}>
      <label var="labAttrs" x={36} y={6} width={508} height={50} textAlign="center" wrap />
    </Section>
  </Tip>
);
