/*
 * Lays out the star dialog with two tabs over the same area. The daily tab has a star count and a
 * list of gifts; the chapter tab has rows that can unfold to list the stages still lacking stars.
 * Only the daily box is visible at first, so whoever handles the tabs must swap the two.
 */
import { TombDayBox, TombDayWardBox, TombLackBox } from '#classes';
import { Button, Column, GoalList, PlacedDialog, place, RedDot, StarCount, StarGiftRow, SubTabs, whole } from '#kit';

/**
 * One stage that still lacks stars, 90 high, which is also how much a chapter row grows for each
 * stage it unfolds.
 */
const lack = (
  <TombLackBox width={560} height={90}>
    <label name="labStage" {...place(20, 29, 80, 32)} bold />
    <label name="labLack" {...place(104, 12, 306, 66)} size="second" tone="soft" />
    <Button name="btnGo" kind="mist" small {...place(424, 10, 126, 70)} label="前往" />
  </TombLackBox>
);

/**
 * The row is 100 high while folded. The hidden list starts at y 94, just inside the lower edge, so
 * unfolding has to make the row taller as well as show the list.
 */
const chapter = (
  <TombDayWardBox width={580} height={100}>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    <richText name="labTipName" {...place(22, 32, 180, 36)} />
    <picture skin="star" {...place(214, 32, 36, 36)} />
    <label name="xingshu" {...place(256, 34, 100, 32)} size="name" bold tone="notice" />
    <box name="btnRwd" {...place(372, 14, 72, 72)} mouseEnabled>
      <picture skin="chest" {...whole} />
      <RedDot name="imgTip" right={-4} top={-4} />
    </box>
    <box name="btnArrow" {...place(504, 20, 60, 60)} anchorX={0.5} anchorY={0.5} mouseEnabled>
      <picture skin="arrow-down" centerX={0} centerY={0} />
    </box>
    <picture name="img" skin="check-on" {...place(486, 32, 36, 36)} />
    <list name="listRes" cell={lack} columns={1} gapY={0} {...place(10, 94, 560, 90)} visible={false} />
  </TombDayWardBox>
);

/** What the stars of all chapters give each day, and how many each chapter has. */
export default (
  <PlacedDialog width={700} height={1040} title="星礼">
    <SubTabs
      var="tabRwd"
      x={216}
      y={84}
      width={270}
      items={[
        { label: '每日', dot: 'imgTipDaily' },
        { label: '章节', dot: 'imgTipChapter' },
      ]}
    />
    <box var="boxDaily" x={60} top={160} bottom={64} width={580} mouseThrough>
      <StarCount y={0} />
      <Column x={0} top={50} bottom={0} width={580}>
        <GoalList var="listRwd" cell={<StarGiftRow as={TombDayBox} />} />
      </Column>
    </box>
    <list
      var="listAttr"
      cell={chapter}
      columns={1}
      scroll="vertical"
      gapY={10}
      x={60}
      top={170}
      bottom={64}
      width={580}
      visible={false}
    />
  </PlacedDialog>
);
