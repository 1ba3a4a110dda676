import { Divider, Section, Tip, TipLines } from '#kit';

export default (
  <Tip>
    <Section pad={[34, 36, 10, 36]}>
      <label var="labTitle" height={48} size="title" brush textAlign="center" />
      <Divider />
    </Section>
    <Section pad={[4, 36, 14, 36]}>
      <TipLines var="listAttr" />
    </Section>
    <Section pad={[4, 36, 14, 36]}>
      <richText var="labSuit" wrap height={100} />
    </Section>
  </Tip>
);
