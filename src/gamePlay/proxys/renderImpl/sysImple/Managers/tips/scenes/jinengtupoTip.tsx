import { EditorImg } from '#classes';
import { ItemBox, Section, Tip } from '#kit';

/** What each level of a skill does, and which one the hero has. */
export default (
  <Tip>
    <Section var="boxHead" flow={undefined} height={150}>
      <picture skin="tip-head-purple" x={2} y={2} width={576} height={146} />
      <box x={32} y={26} width={96} height={96}>
        <picture skin="cell-purple" x={0} y={0} width={96} height={96} />
        <EditorImg var="imgIcon" x={8} y={8} width={80} height={80} />
      </box>
      <label var="labName" x={150} y={30} width={290} height={42} size="head" bold tone="gilt" />
      <label var="labLev" x={150} y={82} width={290} height={30} bold />
      <label var="labType" right={32} y={36} width={110} height={30} tone="soft" textAlign="right" />
      <box var="boxOwner" right={24} y={14} width={130} height={122} visible={false}>
        <ItemBox var="iconOwner" side={88} centerX={0} y={0} />
        <label var="labOwner" left={0} right={0} y={92} height={28} size="second" textAlign="center" />
      </box>
    </Section>
    <Section var="boxBody" flow={undefined} height={640}>
      <panel var="panel" scroll="vertical" x={36} y={12} width={508} height={616}>
        <box var="vBox" x={0} y={0} width={508} height={10} />
      </panel>
    </Section>
  </Tip>
);
