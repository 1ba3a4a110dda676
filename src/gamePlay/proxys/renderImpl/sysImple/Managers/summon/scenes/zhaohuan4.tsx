import { ItemBox, Section, Tip } from '#kit';

export default (
  <Tip>
    <Section height={76}>
      <label var="labTitle" height={60} size="title" brush textAlign="center" />
    </Section>
    <Section>
      <list
        var="listStar5"
        cell={<ItemBox />}
        width={508}
        height={640}
        columns={4}
        gapX={9}
        gapY={12}
        scroll="vertical"
      />
    </Section>
  </Tip>
);
