import { EditorImg } from '#classes';
import { CornerNumber, Section, Tip } from '#kit';

/** A hero's talent, and how it grows with the stars. */
export default (
  <Tip>
    <Section var="boxHead" flow={undefined} height={150}>
      <picture skin="tip-head-orange" x={2} y={2} width={576} height={146} />
      <box var="talentSkill" x={32} y={26} width={96} height={96}>
        <picture skin="cell-orange" x={0} y={0} width={96} height={96} />
        <EditorImg name="imgTalentSkill" x={8} y={8} width={80} height={80} />
        <CornerNumber name="labTanlentSkillLev" />
      </box>
      <label var="labTitle" x={150} y={12} width={390} size="second" tone="soft" />
      <label var="labSkillName" x={150} y={34} width={390} size="head" bold tone="gilt" />
      <label var="imgNoAct" x={150} y={84} width={390} size="second" tone="soft" text="尚未激活" />
    </Section>
    <Section var="boxBody" flow={undefined} height={640}>
      <panel var="panelDesc" scroll="vertical" x={36} y={12} width={508} height={616}>
        <richText var="htmlDesc" x={0} y={0} width={508} height={60} wrap />
        <box var="boxTips" x={0} y={80} width={508} height={10} />
      </panel>
    </Section>
  </Tip>
);
