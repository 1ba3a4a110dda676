/*
 * Lays out the tip of a skill: a head with fixed places for icon, name, kind and level, then
 * sections for the description, the buffs and the next level. Only the list of buffs scrolls.
 */
import { BuffUI, EditorImg } from '#classes';
import { Section, Tip } from '#kit';

/**
 * Two rows fit the list whole and a third almost: 3 × 76 and two gaps of 8 make 244, against a
 * height of 240.
 */
const buff = (
  <BuffUI width={508} height={76} ground="ink">
    <EditorImg name="icon" x={0} y={4} width={48} height={48} />
    <label name="name" x={62} y={0} width={446} size="second" bold tone="gilt" />
    <richText name="desc" x={62} y={30} width={446} height={30} size="second" wrap />
  </BuffUI>
);

/** A skill. */
export default (
  <Tip>
    <Section var="boxHead" flow={undefined} height={150}>
      <picture var="imgQuality" skin="tip-head-white" x={2} y={2} width={576} height={146} />
      <EditorImg var="imgIcon" x={36} y={28} width={92} height={92} />
      <label var="labName" x={150} y={32} width={390} size="head" bold />
      <label var="labType" x={150} y={82} width={200} size="second" />
      <label var="labLevel" x={350} y={82} width={190} size="second" textAlign="right" />
    </Section>
    <Section var="boxDesc" pad={[8, 36, 14, 36]}>
      <richText var="labDesc" wrap height={62} />
    </Section>
    <Section var="boxBuff" pad={[8, 36]}>
      <list var="listBuff" cell={buff} scroll="vertical" height={240} gapY={8} />
    </Section>
    <Section var="boxUp" pad={[4, 36, 10, 36]}>
      <richText var="labUp" size="second" tone="notice" wrap height={28} />
    </Section>
  </Tip>
);
