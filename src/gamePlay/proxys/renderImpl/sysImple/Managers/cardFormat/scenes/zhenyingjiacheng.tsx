import { CampFmtCell, ViewSwitcher } from '#classes';
import { Section, Tip } from '#kit';
import type { Skin } from '#skins';

const bonus = (
  <box width={500} height={28} ground="ink">
    <label name="labDesc" left={0} right={0} height={28} size="second" />
  </box>
);

const camp = (
  <CampFmtCell width={508} height={150} ground="ink">
    <box name="boxCamp" x={0} y={0} width={44} height={44}>
      <ViewSwitcher />
      {[0, 1, 2, 3, 4, 5, 6].map((i) => (
        <picture name={`${i}`} skin={`camp-${i}` as Skin} width={44} height={44} />
      ))}
    </box>
    <label name="labName" x={56} y={0} width={440} height={44} size="name" bold />
    <list name="listFmt" x={8} y={50} width={500} height={84} gapY={0} cell={bonus} />
    <label name="line" left={0} right={0} y={146} height={2} bgColor="#DEC580" alpha={0.4} />
  </CampFmtCell>
);

/** What each camp lends a line-up. */
export default (
  <Tip>
    <Section pad={[26, 36, 4, 36]}>
      <label size="head" brush textAlign="center" text="阵营加成" />
    </Section>
    <Section>
      <list var="listCamp" scroll="vertical" cell={camp} gapY={12} height={960} />
    </Section>
  </Tip>
);
