/*
 * Lays out the panel where a hero's skills are learned, raised and reset. The list of places goes
 * to HeroSheet as its seats, and the rest is about the chosen place: a line of text while it is
 * closed, or boxOpen with the skills, the next level, the cost and the buttons. Parts with var are
 * reached from the panel, parts with name from the class of their cell, so renaming either breaks
 * the code that fills them.
 */
import { EditorImg, SkillGrid, SkillPlaceCell } from '#classes';
import { Button, Card, CornerNumber, Cost, HeroSheet, RedDot, Row, whole } from '#kit';

/**
 * SkillPlaceCell never shows plus and lock together, so both can sit in the middle: (96 - 56) / 2
 * = 20 and (96 - 48) / 2 = 24.
 */
const place = (
  <SkillPlaceCell width={96} height={96}>
    <picture skin="cell-empty-dark" {...whole} />
    <EditorImg name="icon" x={8} y={8} width={80} height={80} />
    <picture name="plus" skin="btn-plus" x={20} y={20} width={56} height={56} />
    <picture name="lock" skin="lock" x={24} y={24} width={48} height={48} />
    <CornerNumber name="level" />
    <picture name="selectBox" skin="cell-selected" left={-8} right={-8} top={-8} bottom={-8} visible={false} />
    <RedDot quiet name="dot" />
  </SkillPlaceCell>
);

/**
 * The picture of 96 is centred in the width of 132, at (132 - 96) / 2 = 18. The icon lies 8 inside
 * it, and selectBox reaches 8 beyond it on each side, which makes 96 + 16 = 112.
 */
const skill = (
  <SkillGrid width={132} height={132}>
    <picture skin="cell-purple" x={18} y={0} width={96} height={96} />
    <picture name="icon" x={26} y={8} width={80} height={80} />
    <label name="name" x={0} width={132} y={100} height={30} size="second" textAlign="center" />
    <picture name="selectBox" skin="cell-selected" x={10} y={-8} width={112} height={112} visible={false} />
  </SkillGrid>
);

/**
 * Heights are added up by hand: listPlace holds two cells and a gap, 2 * 96 + 14 = 206, and
 * boxOpen four blocks and three gaps, 140 + 146 + 44 + 80 + 3 * 14 = 452. listSkill and boxLearned
 * take the same room, as do boxNext and labTop; boxLearned and labTop start hidden, so showing one
 * of a pair means hiding the other.
 */
export default (
  <HeroSheet
    seats={<list var="listPlace" cell={place} left={20} top={96} width={96} height={206} gapY={14} selectEnabled />}
  >
    <label var="labClosed" free left={0} right={0} top={160} height={40} tone="soft" textAlign="center" />
    <box var="boxOpen" flow="column" gap={14} height={452}>
      <box height={140}>
        <list
          var="listSkill"
          cell={skill}
          left={0}
          right={0}
          top={8}
          height={132}
          gapX={20}
          columns={5}
          scroll="horizontal"
          selectEnabled
        />
        <Card free var="boxLearned" left={0} right={0} top={0} height={140} visible={false}>
          <Row gap={20}>
            <SkillGrid var="icnLearned" width={96} height={96}>
              <picture skin="cell-purple" {...whole} />
              <picture name="icon" x={8} y={8} width={80} height={80} />
            </SkillGrid>
            <box grow height={100}>
              <label var="labLearned" left={0} right={0} top={0} height={32} size="name" bold />
              <richText var="htmlLearned" left={0} right={0} top={38} height={60} wrap />
            </box>
          </Row>
        </Card>
      </box>
      <Card height={146}>
        <box height={110}>
          <box var="boxNext" {...whole}>
            <label var="labNext" left={0} width={300} top={0} height={32} size="name" bold />
            <label
              var="labNextLevel"
              right={0}
              width={120}
              top={2}
              height={28}
              size="second"
              tone="gain"
              textAlign="right"
              text="下一级"
            />
            <richText var="htmlNext" left={0} right={0} top={38} height={60} wrap />
          </box>
          <label var="labTop" {...whole} tone="soft" textAlign="center" text="这门绝学已经练到顶了" visible={false} />
        </box>
      </Card>
      <box height={44}>
        <Cost named var="boxCost" centerX={0} y={2} width={220} />
      </box>
      <box height={80}>
        <Row live centerX={0} y={0} gap={38}>
          <Button var="btnReset" kind="neutral" label="重置" />
          <Button var="btnLearn" label="学习" />
          <Button var="btnUp" label="升级" />
        </Row>
      </box>
    </box>
  </HeroSheet>
);
