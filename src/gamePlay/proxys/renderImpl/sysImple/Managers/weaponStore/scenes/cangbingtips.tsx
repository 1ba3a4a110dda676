/*
 * Lays out the tip for one weapon: the head, then sections for its effects, then the buttons. Each
 * section has a var of its own, so a block can be shown or left out without touching the others.
 * Raising, awakening and making from pieces have separate button sections, which stand in the
 * order boxUse1, boxUse3, boxUse2.
 */
import { AttrCell } from '#classes';
import { Button, Row, Section, Tip } from '#kit';
import { Weapon } from './_weapon';

/**
 * Name and value fill the cell: 134 + 114 = 248. Two cells and the gap give 2 * 248 + 12 = 508,
 * the width of the texts, and two rows give 2 * 32 + 4 = 68, the height of the list.
 */
const attr = (
  <AttrCell width={248} height={32} ground="ink">
    <label name="labName" x={0} centerY={0} width={130} tone="soft" />
    <label name="labAttr" x={134} centerY={0} width={114} bold />
  </AttrCell>
);
/**
 * as const keeps size as the literal 'second' instead of widening it to string.
 */
const text = { width: 508, height: 30, size: 'second' } as const;

/** A divine weapon, and what can be done with it. */
export default (
  <Tip>
    <box name="head" height={200}>
      <Weapon var="boxItem" x={36} y={24} />
      <label var="labName" x={200} y={30} width={340} height={50} size="title" brush />
      <label var="labLvl" x={200} y={86} width={340} height={34} tone="soft" />
    </box>
    <Section var="boxBaseAttr">
      <label tone="gilt" bold text="予全体英雄" />
      <list var="listAttrs" cell={attr} columns={2} gapX={12} gapY={4} width={508} height={68} />
    </Section>
    <Section var="boxExcluAttr1">
      <label tone="gilt" bold text="专属效果" />
      <richText var="htmlDesc" {...text} />
    </Section>
    <Section var="boxAwakeAttr1">
      <Row height={32}>
        <label grow tone="gilt" bold text="觉醒效果" />
        <label var="labAwake1" width={120} size="second" tone="soft" textAlign="right" />
      </Row>
      <richText var="htmlDesc3" {...text} />
    </Section>
    <Section var="boxDesc">
      <richText var="htmlDesc5" {...text} tone="soft" />
    </Section>
    <Section var="boxUse1" pad={[14, 36, 4, 36]}>
      <Row gap={30} justify="center">
        <Button var="btnUpLvl" label="升级" hint="imgLevHot" />
        <Button var="btnUpStar" kind="neutral" label="升星" hint="imgStarHot" />
      </Row>
    </Section>
    <Section var="boxUse3" pad={[14, 36, 4, 36]}>
      <Row justify="center">
        <Button var="btnAwake" kind="mist" label="觉醒" hint="imgAwakeHot" />
      </Row>
    </Section>
    <Section var="boxUse2" pad={[14, 36, 4, 36]}>
      <Row gap={10} height={34} justify="center">
        <label width={150} tone="soft" textAlign="right" text="已有残片" />
        <label var="labPieces" width={150} size="name" bold tone="notice" />
      </Row>
      <Row gap={30} justify="center">
        <Button var="btnGetWay" kind="neutral" label="来源" />
        <Button var="btnAlive" label="合成" hint="imgAliveHot" />
      </Row>
    </Section>
  </Tip>
);
