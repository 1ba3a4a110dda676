/*
 * Lays out the page from top to bottom: skills with the floors of the chosen one, the effect text,
 * a comparison of now and afterwards, the costs, and the buttons. Parts with var are reached by
 * that name from outside the scene, while parts with name belong to a cell and are looked up in
 * its nodes, so renaming either breaks the code that fills them. The notice labFull shares its box
 * with the costs, so the two are meant to take turns. The three cost rows stand 52 apart, at 0, 52
 * and 104.
 */
import { BreakFloorCell, BreakSkillCell, EditorImg } from '#classes';
import { Button, Caption, Card, CornerNumber, Cost, FullPanel, RedDot, ResultPairs, Row } from '#kit';
import starMaterial from '#scenes/starMaterial';

/**
 * The names icon, level, name, floor and tip must match the nodes that BreakSkillCell sets. Four
 * cells of 150 with three gaps of 10 fill the list's width of 630 exactly, so a wider cell needs a
 * wider list. The icon of 80 sits 8 inside its frame of 96 on each side, and selectBox reaches 8
 * beyond it. In the floor cells below, ten times 63 gives 630 as well; their links start at -14
 * and are 28 wide, so each lies across the border to the cell before it.
 */
const skill = (
  <BreakSkillCell width={150} height={164} mouseEnabled>
    <picture skin="cell-purple" x={27} y={4} width={96} height={96} />
    <EditorImg name="icon" x={35} y={12} width={80} height={80} />
    <box x={27} y={4} width={96} height={96}>
      <CornerNumber name="level" />
    </box>
    <picture name="selectBox" skin="cell-selected" x={19} y={-4} width={112} height={112} visible={false} />
    <label name="name" x={0} y={104} width={150} height={30} ground="ink" bold textAlign="center" />
    <label
      name="floor"
      x={0}
      y={134}
      width={150}
      height={26}
      size="second"
      ground="ink"
      tone="soft"
      textAlign="center"
    />
    <RedDot quiet name="tip" right={20} top={-2} />
  </BreakSkillCell>
);

/** Ten steps; those that raise the skill itself are larger. */
const floor = (
  <BreakFloorCell width={63} height={110} ground="ink">
    <picture name="link" skin="link" x={-14} y={32} width={28} height={16} />
    <picture name="linkLit" skin="link-lit" x={-14} y={32} width={28} height={16} />
    <picture name="ahead" skin="radio-off" x={9} y={18} width={44} height={44} />
    <picture name="reached" skin="radio-on" x={9} y={18} width={44} height={44} />
    <picture name="next" skin="ring-orange" x={5} y={14} width={52} height={52} />
    <label name="rise" x={-10} y={-12} width={83} height={26} size="note" bold tone="notice" textAlign="center" />
    <label name="star" x={-10} y={72} width={83} height={26} size="note" tone="soft" textAlign="center" />
  </BreakFloorCell>
);

/** A hero's skills go beyond their last level, floor by floor. */
export default (
  <FullPanel title="技能突破" coins={['exp', 'gold', 'jade']} help="btnIntro" gap={14}>
    <picture skin="card-dark" ground="ink" width={678} height={330}>
      <list
        var="listSkill"
        cell={skill}
        centerX={0}
        y={22}
        width={630}
        height={172}
        columns={4}
        gapX={10}
        selectEnabled
      />
      <list var="listFloor" cell={floor} x={24} y={212} width={630} height={110} columns={10} rows={1} />
    </picture>
    <Card height={146}>
      <box height={110}>
        <richText var="htmlEff" x={0} y={0} width={480} height={34} />
        <richText var="htmlDesc" x={0} y={42} width={480} height={66} wrap />
        <Button var="imgBreak" kind="mist" small label="各级效果" right={0} y={20} width={140} />
        <box var="boxShine" x={315} y={-150} width={1} height={1} />
      </box>
    </Card>
    <ResultPairs heads={['现在', '突破后']} empty="突破后这里便有变化" />
    <box height={152}>
      <Row live centerX={0} y={0} gap={40}>
        <list var="listCardStar" cell={starMaterial} columns={1} rows={1} gapX={10} width={127} height={152} />
        <box var="boxCostItem" width={290} height={148}>
          {[0, 1, 2].map((i) => (
            <Cost named var={`cost${i}`} x={0} y={52 * i} width={190} />
          ))}
        </box>
      </Row>
      <Caption
        var="labFull"
        left={0}
        right={0}
        top={56}
        height={40}
        size="name"
        tone="gain"
        text="这门技能已经突破到顶"
      />
    </box>
    <Row height={80}>
      <Button
        var="btnAttr"
        skin="btn-round"
        width={72}
        height={72}
        label="属性"
        labelSize="note"
        labelTone="gilt"
        ground="ink"
      />
      <box grow height={80}>
        <Row live centerX={-36} y={0} gap={30}>
          <Button var="btnRebron" kind="neutral" label="重置" />
          <Button var="btnBreakCard" label="突破" />
        </Row>
      </box>
    </Row>
  </FullPanel>
);
