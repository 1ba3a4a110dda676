/*
 * Lays out the page of a beast: above, a room with its picture and four places for heroes; below,
 * a sheet with tabs, attributes, costs and buttons. Worship and grade share one rectangle of the
 * sheet, and boxUpgrade starts hidden to match the first tab of tabSASys. Inside it boxNextGrade
 * and labTopGrade overlap too, so code has to show one and hide the other. Parts that the window
 * uses carry var, while those inside repeated cells carry name. The two text links are 40 high but
 * take taps on 72, which is 16 more above and below.
 */
import { EditorImg, ModelBox, SAAttrCell, SACampCell, ViewSwitcher } from '#classes';
import { Button, Caption, Cost, FootSheet, Progress, RedDot, SubTabs, TitlePlate, whole } from '#kit';
import type { Skin } from '#skins';
import { gradeCell } from './_grade';

/** The window's own head and margins lie under this page. */
const around = { left: -36, right: -36, top: -212, bottom: -32 };
/**
 * Height of the foot sheet. Its lowest boxes end at 244 + 232 = 476, which leaves 20 under them.
 * BELOW has to stay smaller than this: with 438 the room reaches 58 behind the sheet, while a
 * number above 496 would open a gap between the two.
 */
const SHEET = 496;
/** The picture goes on behind the sheet. */
const BELOW = 438;
/** Where heroes of the camp stand. */
const feet = [
  [176, 668],
  [272, 690],
  [480, 690],
  [572, 668],
] as const;

/**
 * One beast in the row of seven. 7 x 92 plus 6 gaps of 5 makes 674, which just fits the list's
 * 678, so a wider cell or one more camp needs new numbers. The frame of the selected one sticks
 * out by 4 at either side, still within the gap. The camp pictures lie on top of one another and
 * are named 0 to 6, so that the ViewSwitcher can pick one by its camp's number. The cast to Skin
 * means that the compiler won't notice a missing picture.
 */
const tab = (
  <SACampCell width={92} height={130} mouseEnabled>
    <picture skin="avatar-frame" x={2} y={0} width={88} height={88} />
    <EditorImg name="icon" x={11} y={9} width={70} height={70} />
    <box name="camp" x={28} y={66} width={36} height={36}>
      <ViewSwitcher />
      {[0, 1, 2, 3, 4, 5, 6].map((camp) => (
        <picture name={`${camp}`} skin={`camp-${camp}` as Skin} width={36} height={36} />
      ))}
    </box>
    <label name="labName" x={0} y={102} width={92} height={26} size="second" textAlign="center" />
    <picture name="selectBox" skin="cell-selected" x={-4} y={-6} width={100} height={100} visible={false} />
    <RedDot quiet name="dot" right={0} top={0} />
  </SACampCell>
);

/**
 * An attribute's value with its gain right of the arrow. Three cells of 220 and two gaps of 9 fill
 * 678 exactly, and the last label ends at 218, so no part can grow unless others shrink.
 */
const attr = (
  <SAAttrCell width={220} height={62}>
    <label name="labName" x={0} y={0} width={200} height={28} size="second" tone="soft" />
    <label name="labValue" x={0} y={28} width={110} height={32} size="name" bold />
    <picture name="up" skin="arrow-up" x={112} y={32} width={24} height={24} />
    <label name="labMore" x={138} y={28} width={80} height={32} size="second" bold tone="gain" />
  </SAAttrCell>
);

/**
 * As wide as the page, whereas the dialog that lists the grades makes the same cell at 484.
 */
const grade = gradeCell(678);

/** A beast at home, the heroes whom it helps at its feet. */
export default (
  <box width={678} height={994} top={0} bottom={0}>
    <box {...around} ground="ink" mouseEnabled>
      <label bgColor="#1E1630" {...whole} />
      <box var="boxRoom" left={0} right={0} top={0} bottom={BELOW}>
        <box var="boxHome" x={0} y={0} width={750} height={800}>
          <picture var="imgHome" {...whole} />
          <EditorImg var="imgPic" x={95} y={152} width={560} height={490} />
          {feet.map(([x, y], i) => (
            <box var={`boxHero${i}`} x={x} y={y} width={1} height={1} scaleX={0.62} scaleY={0.62}>
              <ModelBox />
            </box>
          ))}
        </box>
      </box>
      <picture skin="shade-top" x={0} y={0} width={750} height={130} />
      <Button var="btnBack" skin="btn-back" x={14} y={14} />
      <TitlePlate text="圣兽" />
      <Button var="btnIntro" skin="btn-help" x={660} y={20} />
      <label
        var="labName"
        x={30}
        y={140}
        width={76}
        height={340}
        size="ribbon"
        brush
        tone="title"
        outline="dark"
        wrap
      />
      <box x={540} y={130} width={190} height={70}>
        <Caption var="labLev" left={0} right={0} y={0} height={32} textAlign="right" />
        <label var="labGrade" left={0} right={0} y={34} height={30} size="second" outline="dark" textAlign="right" />
      </box>
      <Button
        var="btnPrevGrade"
        skin="btn-round"
        x={646}
        y={214}
        width={84}
        height={84}
        label="各阶"
        labelSize="second"
        labelTone="gilt"
      />
      <Button var="btnPre" skin="btn-arrow" x={20} y={596} scaleX={-1} />
      <Button var="btnNext" skin="btn-arrow" x={666} y={596} />
      <FootSheet high={SHEET}>
        <picture skin="wash-foot" left={18} right={18} bottom={18} height={200} />
        <list var="tabBelong" cell={tab} x={36} y={26} width={678} height={130} columns={7} gapX={5} selectEnabled />
        <SubTabs
          var="tabSASys"
          x={36}
          y={164}
          width={270}
          items={[
            { label: '祭拜', hint: 'imgTipUplev' },
            { label: '升阶', hint: 'imgTipUpgrade' },
          ]}
        />
        <label var="labShared" x={330} y={184} width={384} height={32} textAlign="right" />
        <box var="boxUplev" x={36} y={244} width={678} height={232}>
          <list var="listTotalAttr" cell={attr} x={0} y={0} width={678} height={62} columns={3} gapX={9} />
          <Progress var="progUplev" text="labUplevProg" x={0} y={72} width={678} />
          <Cost var="boxUplevReqTool" x={0} y={112} width={180} />
          <Cost var="boxUplevReqRes" x={190} y={112} width={180} />
          <label
            var="labSwitch"
            x={0}
            y={164}
            width={180}
            height={40}
            tone="gain"
            bold
            mouseEnabled
            hitArea={[0, -16, 180, 72]}
            text="换一种供品"
          />
          <Button var="btnUplev" label="祭拜" x={418} y={112} width={260} repeats />
        </box>
        <box var="boxUpgrade" x={36} y={244} width={678} height={232} visible={false}>
          <box var="boxNextGrade" {...whole}>
            <list var="listUpgradeAttr" cell={grade} x={0} y={0} width={678} height={104} />
            <Cost var="boxUpgradeReqTool" x={0} y={120} width={180} />
            <label var="labUpgradeReqCard" x={190} y={120} width={160} height={40} size="second" tone="soft" />
            <label var="labUpgradeReqCardNum" x={350} y={120} width={66} height={40} bold />
            <label
              var="labSelectCard"
              x={190}
              y={166}
              width={180}
              height={40}
              tone="gain"
              bold
              mouseEnabled
              hitArea={[0, -16, 180, 72]}
              text="选择英雄"
            />
            <label var="labNeedsLev" x={0} y={170} width={190} height={32} size="second" tone="lack" />
            <Button var="btnUpgrade" label="升阶" x={418} y={120} width={260} />
          </box>
          <label
            var="labTopGrade"
            left={0}
            right={0}
            y={80}
            height={40}
            tone="soft"
            textAlign="center"
            text="它已经升到最高一阶"
          />
        </box>
      </FootSheet>
    </box>
  </box>
);
