import { EditorImg } from '#classes';
import { ItemBox, Section, Tip } from '#kit';

/** The skill that a hero lends as a deputy, level by level. */
export default (
  <Tip>
    <Section var="boxHead" flow={undefined} height={150}>
      <picture skin="tip-head-orange" x={2} y={2} width={576} height={146} />
      <ItemBox var="card" side={110} x={30} y={20} />
      <box x={444} y={26} width={96} height={96}>
        <picture skin="cell-orange" x={0} y={0} width={96} height={96} />
        <EditorImg var="imgJibanSkill" x={8} y={8} width={80} height={80} />
      </box>
      <label var="lblSkillName" x={160} y={32} width={270} height={42} size="head" bold tone="gilt" />
      <label var="lblHeroName" x={160} y={82} width={270} height={30} tone="soft" />
    </Section>
    <Section var="boxBody" flow={undefined} height={640}>
      <panel var="panelDesc" scroll="vertical" x={36} y={12} width={508} height={616}>
        <box var="boxDesc" x={0} y={0} width={508} height={10} />
      </panel>
    </Section>
  </Tip>
);
