/*
 * Lays out the tips with a pet's attributes as a list of groups, each with its own list of rows.
 * The hidden labNone is a text to show in place of the list when the hero's share cannot be known.
 */
import { PetAttrBox, PetAttrCell } from '#classes';
import { place, Section, Tip } from '#kit';

/**
 * Name, value and origin side by side; the last column ends at 504, within the width of 508.
 */
const attr = (
  <PetAttrCell width={508} height={36} ground="ink">
    <label name="labName" {...place(0, 3, 120, 30)} tone="soft" />
    <label name="labAttr" {...place(130, 3, 130, 30)} bold />
    <label name="labPercentage" {...place(264, 3, 240, 30)} size="second" tone="gain" />
  </PetAttrCell>
);

/**
 * The inner list is 148 high, room for four rows of 36.
 */
const group = (
  <PetAttrBox width={508} height={202} ground="ink">
    <label name="labtype" {...place(0, 0, 508, 32)} bold tone="gilt" />
    <list name="listAttr" cell={attr} {...place(0, 40, 508, 148)} />
  </PetAttrBox>
);

/** What a pet has of each attribute. */
export default (
  <Tip>
    <Section pad={[28, 36, 10, 36]}>
      <label size="title" brush tone="title" text="灵宠属性" />
      <label size="second" tone="soft" text="继承自佩戴它的英雄" />
    </Section>
    <Section var="boxAttr" pad={[4, 36]}>
      <list var="listAttr" cell={group} width={508} height={202} />
      <label
        free
        var="labNone"
        {...place(36, 0, 508, 60)}
        tone="soft"
        text="它的英雄不在身边，看不到继承了多少"
        visible={false}
      />
    </Section>
  </Tip>
);
