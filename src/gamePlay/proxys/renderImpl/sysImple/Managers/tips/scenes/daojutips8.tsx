/*
 * Lays out the tip of gear as a stack of sections, each with a `var` of its own so that code can
 * show, hide and fill it apart from the others. The attribute lists share one row, whose two texts
 * bear the names of the fields of `AttrLine`; renaming one means renaming the other. The section
 * of the gem's skill has no flow: its picture and texts stand at fixed places within a height of
 * 96. The buttons come last, in a grid that centres them.
 */
import { Button, Divider, Grid, RedDot, Section, SwapSection, Tip, TipHead } from '#kit';

/** An attribute, and when it holds. */
const attr = (
  <hBox height={30} space={10} ground="ink">
    <label name="labAttr" height={30} />
    <richText name="markAttr" width={320} height={30} size="note" tone="gain" />
  </hBox>
);
/**
 * One list for each group of attributes; they differ in name alone. Its height is that of a single
 * row, 30.
 */
const attrs = (name: string) => <list var={name} cell={attr} height={30} gapY={2} />;
/**
 * Three buttons fill a row of the grid: 3 × 160 and two gaps of 14 make its width of 508.
 */
const act = { small: true, width: 160 } as const;

/** A piece of gear. */
export default (
  <Tip>
    <TipHead>
      <label var="labType" size="second" />
      <label var="labCp" size="second" tone="notice" bold />
    </TipHead>
    <Section var="boxAttr" pad={[4, 36, 10, 36]}>
      <label var="labAttrTitle" size="second" tone="gilt" />
      {attrs('listAttr')}
    </Section>
    <SwapSection />
    <Section var="boxDesc" pad={[6, 36, 10, 36]}>
      <richText var="labDesc" wrap height={62} />
    </Section>
    <Section var="boxSuit" pad={[4, 36, 8, 36]}>
      <label var="labSuit" size="second" tone="gilt" />
      {attrs('listSuit')}
    </Section>
    <Section var="boxGem" pad={[0, 36, 8, 36]}>
      <Divider />
      <label var="labGemName" size="name" bold tone="gilt" />
      {attrs('listGem')}
    </Section>
    <Section var="boxGemSkill" flow={undefined} height={96}>
      <picture var="imgSkill" x={36} y={8} width={72} height={72} />
      <richText var="labSkillName" x={124} y={4} width={420} height={30} />
      <richText var="labSkillDesc" x={124} y={36} width={420} height={52} size="second" wrap />
    </Section>
    <Section var="boxGemUp" pad={[4, 36, 8, 36]}>
      <label size="second" tone="gilt" text="进阶属性" />
      {attrs('listGemUp')}
    </Section>
    <Section var="boxEntry" pad={[4, 36]}>
      <label size="second" tone="gilt" text="词条" />
      {attrs('listEntry')}
    </Section>
    <Section var="boxEcho" pad={[4, 36]}>
      <label size="second" tone="gilt" text="共鸣" />
      {attrs('listEcho')}
    </Section>
    <Section var="boxOper" pad={[16, 36, 4, 36]}>
      <Grid live centred var="boxButtons" width={508} height={72} gapX={14} gapY={12}>
        <Button var="btnSell" kind="neutral" label="出售" {...act} />
        <Button var="btnOff" kind="neutral" label="卸下" {...act} />
        <Button var="btnBack" kind="neutral" label="还原" {...act} />
        <Button var="btnMark" kind="mist" label="铭印" {...act}>
          <RedDot quiet var="imgTipMark" />
        </Button>
        <Button var="btnAwake" kind="mist" label="觉醒" {...act} />
        <Button var="btnCom" kind="mist" label="宝石" {...act} />
        <Button var="btnInlay" kind="mist" label="镶嵌" {...act}>
          <RedDot var="imgTipInlay" />
        </Button>
        <Button var="btnChange" label="更换" {...act}>
          <RedDot var="imgGenHuan" />
        </Button>
        <Button var="btnOn" label="穿戴" {...act} />
        <Button var="btnAwakeChange" kind="neutral" label="换一件" visible={false} {...act} />
      </Grid>
    </Section>
  </Tip>
);
