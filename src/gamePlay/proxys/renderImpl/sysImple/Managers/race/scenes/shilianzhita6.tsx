/*
 * Lays out the screen of one tower: keeper, skills and counts above, a scrolling list of floors
 * below. The pieces gift, floor and skill are cells that the lists repeat. Parts marked with name
 * are found inside their cell, those with var on the screen itself, so a change of spelling breaks
 * the code that fills them.
 */
import { EditorImg, RaceTowerItem, SkillGrid } from '#classes';
import { Button, ItemBox, ModePlace, place, RoundButton, whole } from '#kit';

/**
 * The box is the cell, and the item inside is reached by the name ctn.
 */
const gift = (
  <box width={76} height={76}>
    <ItemBox name="ctn" side={76} />
  </box>
);

/**
 * The two buttons and the lock share one spot at 512, 40, so whoever fills the row has to show one
 * at a time. Four rewards of 76 with three gaps of 10 take 334 of the 340 that the list has.
 */
const floor = (
  <RaceTowerItem width={678} height={150} ground="paper">
    <picture skin="row" {...whole} />
    <picture name="imgNext" skin="row-selected" {...whole} visible={false} />
    <label name="floor" {...place(24, 14, 120, 34)} size="name" bold />
    <label name="desc" {...place(146, 18, 200, 28)} size="second" tone="soft" />
    <label name="reqCP" {...place(350, 18, 160, 28)} size="second" bold textAlign="right" />
    <list name="rwd" cell={gift} columns={4} rows={1} gapX={10} {...place(24, 58, 340, 76)} />
    <label name="imgFirstChlg" {...place(374, 82, 140, 28)} size="second" bold tone="notice" text="首通奖励" />
    <Button name="btnChallenge" kind="mist" small {...place(512, 40, 150, 72)} label="挑战" />
    <Button name="btnSweeping" kind="mist" small {...place(512, 40, 150, 72)} label="扫荡" />
    <box name="boxLock" {...place(512, 40, 150, 72)}>
      <picture skin="lock" {...place(57, 0, 36, 36)} />
      <label name="labLock" {...place(0, 40, 150, 28)} size="second" tone="soft" textAlign="center" />
    </box>
  </RaceTowerItem>
);

/**
 * Three of these, 96 wide with gaps of 2, fill the 292 of the skill list exactly; a wider cell
 * needs a wider list.
 */
const skill = (
  <SkillGrid width={96} height={96}>
    <picture name="icon" {...place(8, 8, 80, 80)} mouseEnabled />
  </SkillGrid>
);

/**
 * value is no text to show but the name under which the label can be reached, such as labCount.
 * Each box is 44 high and the next starts 52 lower, which leaves 8 between them.
 */
const Count = ({ y, label, value }: { y: number; label: string; value: string }) => (
  <box {...place(452, y, 270, 44)}>
    <picture skin="pill" {...whole} />
    <label {...place(20, 8, 100, 28)} size="second" text={label} />
    <label var={value} {...place(110, 6, 140, 32)} bold tone="notice" textAlign="right" />
  </box>
);

/** The tower of a camp: its keeper above, its floors below. */
export default (
  <ModePlace title="阵营塔" picture="ui/modes/pagodaSky.webp">
    <EditorImg var="imgBg" {...place(60, 130, 300, 420)} />
    <label var="labCamp" {...place(452, 150, 200, 64)} size="big" brush tone="title" outline="dark" />
    <label var="labName" {...place(452, 216, 200, 36)} size="name" bold outline="dark" />
    <list var="listSkill" cell={skill} columns={3} rows={1} gapX={2} {...place(440, 258, 292, 96)} />
    <Count y={366} label="今日还剩" value="labCount" />
    <Count y={418} label="还可购买" value="labBuy" />
    <Count y={470} label="关门" value="labTime" />
    <RoundButton var="btnRank" picture="entry-rank" label="榜单" x={24} y={150} />
    <picture skin="panel" left={0} right={0} top={560} bottom={0} mouseEnabled />
    <list var="listStage" cell={floor} scroll="vertical" gapY={10} x={36} top={592} bottom={30} width={678} />
    <picture var="imgTipNext" skin="arrow-down" centerX={0} bottom={6} visible={false} />
  </ModePlace>
);
