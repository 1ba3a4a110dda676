import { Row, Section } from '#kit';

/** The combat power at the head of a tip. */
export const Power = () => (
  <Section var="boxCP" pad={[32, 36, 4, 36]}>
    <Row height={40} gap={12}>
      <label width={60} tone="soft" text="战力" />
      <label var="labCP" grow size="head" bold tone="notice" text="0" />
    </Row>
  </Section>
);
