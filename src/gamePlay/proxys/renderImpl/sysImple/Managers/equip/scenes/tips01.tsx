import { Section, Tip } from '#kit';

/** An entry of gear. */
export default (
  <Tip>
    <Section pad={[30, 36, 6, 36]}>
      <label var="labName" size="head" bold tone="gilt" />
      <richText var="labState" height={30} wrap />
    </Section>
    <Section pad={[6, 36, 10, 36]}>
      <richText var="labDesc" height={34} wrap />
    </Section>
    <Section var="boxNext" pad={[6, 36, 10, 36]}>
      <label size="second" tone="gilt" text="再响一些" />
      <richText var="labNext" height={34} wrap />
    </Section>
  </Tip>
);
