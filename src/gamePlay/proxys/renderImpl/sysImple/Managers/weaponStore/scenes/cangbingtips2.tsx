/*
 * Lays out a tip with the weapon's icon and name over three sections of text: its description, its
 * own effect and its awakening. It has no buttons.
 */
import { Section, Tip } from '#kit';
import { Weapon } from './_weapon';

/**
 * Spread into all three texts, which keeps them equally wide.
 */
const text = { width: 508, height: 30, size: 'second' } as const;

/** A divine weapon as it could become. */
export default (
  <Tip>
    <box name="head" height={200}>
      <Weapon var="boxItem" x={36} y={24} />
      <label var="labName" x={200} y={60} width={340} height={50} size="title" brush />
    </box>
    <Section var="boxDesc">
      <richText var="labDesc" {...text} tone="soft" />
    </Section>
    <Section var="boxExclu">
      <label tone="gilt" bold text="专属效果" />
      <richText var="labExclu" {...text} />
    </Section>
    <Section var="boxAwake">
      <label tone="gilt" bold text="觉醒效果" />
      <richText var="labAwake" {...text} />
    </Section>
  </Tip>
);
