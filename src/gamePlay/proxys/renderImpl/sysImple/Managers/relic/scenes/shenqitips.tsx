/*
 * Lays out the tip of a relic: a head with icon, name and level, then sections for its
 * description, its basic attributes and its special ones. Each section is a box with a var of its
 * own, so one can be hidden whole.
 */
import { EditorImg, RelicGiftCell } from '#classes';
import { Column, place, Section, Tip, TipLines } from '#kit';

/**
 * Dot, level and text share the 508 of the row: the text begins at 108 and takes the 400 that are
 * left.
 */
const gift = (
  <RelicGiftCell width={508} height={32} ground="ink">
    <picture name="dot" skin="star" {...place(0, 4, 24, 24)} />
    <label name="labLev" {...place(32, 0, 76, 32)} size="second" />
    <richText name="desc" {...place(108, 4, 400, 28)} />
  </RelicGiftCell>
);

/** Explains a relic. */
export default (
  <Tip>
    <box name="head" height={180}>
      <picture skin="tip-head-orange" {...place(2, 2, 576, 168)} />
      <EditorImg var="imgIcon" {...place(36, 28, 120, 120)} />
      <Column x={180} y={44} width={360} gap={8}>
        <label var="labName" size="head" bold />
        <label var="labLev" size="name" tone="notice" bold />
      </Column>
    </box>
    <Section var="boxDesc" pad={[8, 36, 12, 36]}>
      <richText var="htmlDesc" wrap height={62} />
    </Section>
    <Section var="boxBaseAttr" pad={[4, 36, 12, 36]}>
      <TipLines var="listAttr" />
    </Section>
    <Section var="boxSpAttr" pad={[4, 36, 10, 36]}>
      <list var="listSpAttr" cell={gift} width={508} height={32} gapY={4} />
    </Section>
  </Tip>
);
