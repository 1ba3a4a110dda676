import { ModelBox, TitleItem } from '#classes';
import { FullList, Page, place, whole } from '#kit';

const text = { ground: 'ink', textAlign: 'center' } as const;

/** A board of honour: a tap hangs it up, takes it down, or leads to where it is earned. */
const title = (
  <TitleItem width={332} height={120} mouseEnabled>
    <picture name="imgBoard" skin="ui/role/honourGreen.webp" {...whole} />
    <box name="effectBox" x={166} y={66} width={1} height={1} />
    <label name="labName" {...place(40, 8, 252, 46)} brush size="title" tone="title" outline="dark" {...text} />
    <label name="labGain" {...place(8, 55, 316, 26)} size="note" bold outline="dark" {...text} />
    <label name="labHow" {...place(16, 82, 300, 26)} size="note" outline="dark" {...text} />
    <picture name="imgWear" skin="cell-selected" left={-7} top={-7} right={-7} bottom={-7} visible={false} />
    <picture name="imgLock" skin="lock" {...place(300, -4, 36, 36)} />
  </TitleItem>
);

/** Titles: the worn one hangs above the player's head; each that is earned strengthens all heroes. */
export default (
  <Page gap={14}>
    <box width={678} height={440} ground="ink">
      <panel {...whole} mouseEnabled={false}>
        <picture skin="ui/role/honourGate.webp" {...place(-36, -122, 750, 900)} />
        <box var="modelOwn" x={339} y={640} width={1} height={1}>
          <ModelBox wide={520} high={440} />
        </box>
      </panel>
      <box var="boxWorn" {...place(149, 98, 380, 115)}>
        <picture var="imgWorn" skin="ui/role/honourRed.webp" {...whole} />
        <label var="labWorn" {...place(40, 12, 300, 54)} brush size="big" tone="title" outline="dark" {...text} />
        <label var="labStory" {...place(20, 72, 340, 28)} size="second" outline="dark" {...text} />
      </box>
      <picture skin="frame" left={-4} right={-4} top={-4} bottom={-4} mouseThrough />
    </box>
    <label tone="soft" textAlign="center" text="拥有的称号都会让全体英雄变强，戴不戴都一样" />
    <FullList var="listTitle" cell={title} columns={2} gapX={14} gapY={14} />
  </Page>
);
