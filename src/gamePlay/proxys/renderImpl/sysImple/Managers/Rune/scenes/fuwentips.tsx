/*
 * Lays out the tip for a rune: four action buttons, then sections for strengthening, refining,
 * skills and the description. Each section has a var of its own on its outer box, so it can be
 * addressed as a whole, with its title and padding.
 */
import { RuneSkillCell, SkillGrid } from '#classes';
import { Button, Divider, Row, Section, ThingTip, TipButton, TipLines } from '#kit';

/**
 * Name and description both start at 88, clear of the icon of 72, and end at 508, the width of the
 * cell.
 */
const skill = (
  <RuneSkillCell width={508} height={80} ground="ink">
    <SkillGrid name="grid" width={72} height={72}>
      <picture name="icon" x={0} y={0} width={72} height={72} />
    </SkillGrid>
    <label name="name" x={88} y={0} width={420} height={28} bold />
    <richText name="desc" x={88} y={30} width={420} height={46} wrap />
  </RuneSkillCell>
);

/**
 * list is the tail of two var names: 'Inten' gives boxInten and listInten, 'Refine' gives
 * boxRefine and listRefine. Changing it renames both.
 */
const more = (title: string, list: string) => (
  <Section var={`box${list}`} pad={[0, 36, 10, 36]}>
    <label height={28} size="second" tone="gilt" text={title} />
    <TipLines var={`list${list}`} />
  </Section>
);

/** A rune. */
export default (
  <ThingTip
    buttons={[
      <TipButton var="btnMelt" kind="neutral" width={116} label="卸下" />,
      <TipButton var="btnRoll" kind="mist" width={116} label="重洗" dot="imgTipRoll" />,
      <TipButton var="btnAct" kind="neutral" width={116} label="替换" hint="imgTipAct" />,
      <TipButton var="btnCom" width={116} label="锻造" hint="imgTipCom" />,
    ]}
  >
    {more('强化', 'Inten')}
    {more('精炼', 'Refine')}
    <Section var="boxSkill" pad={[4, 36, 10, 36]}>
      <Divider />
      <list var="listSkill" cell={skill} width={508} height={80} gapY={6} />
    </Section>
    <Section var="boxDesc" pad={[6, 36, 10, 36]}>
      <Row height={72} gap={16}>
        <richText var="labDesc" grow wrap height={72} />
        <Button var="btnSkill" kind="neutral" small width={120} label="技能谱" />
      </Row>
    </Section>
  </ThingTip>
);
