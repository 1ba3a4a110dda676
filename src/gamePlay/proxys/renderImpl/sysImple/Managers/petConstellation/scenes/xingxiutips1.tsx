import { EditorImg, PetConsDowInfoBox, PetConsSkillTipBox } from '#classes';
import { place, SmallSheet, whole } from '#kit';
import { Constellation, StepStars } from './_constellation';

const skill = (
  <PetConsSkillTipBox width={678} height={90}>
    <picture name="imgBg" skin="card" {...whole} />
    <StepStars width={120} x={20} y={14} />
    <label name="now" {...place(150, 8, 100, 28)} size="second" bold tone="gain" text="当前" />
    <richText name="title" {...place(20, 40, 640, 40)} wrap />
  </PetConsSkillTipBox>
);

/** What a constellation does at each star. */
export default (
  <SmallSheet title="各星效果" height={770}>
    <PetConsDowInfoBox var="icon" width={678} height={116}>
      <Constellation name="boxXingxiu" bare x={0} y={4} />
      <label name="dowName" {...place(124, 14, 260, 44)} size="head" bold />
      <label name="lev" {...place(124, 62, 100, 36)} bold tone="gilt" />
      <EditorImg name="iconSkill" {...place(590, 18, 76, 76)} />
    </PetConsDowInfoBox>
    <label var="noAct" height={30} tone="off" textAlign="center" text="还没有点亮" />
    <box grow>
      <list var="listSkills" cell={skill} {...whole} scroll="vertical" gapY={10} />
    </box>
  </SmallSheet>
);
