/*
 * Lays out the records of beasts driven away as a list within a list: each entry has its time on
 * top and up to two people below it.
 */
import { NianMonsterRecordBox, NianMonsterRecordGrid } from '#classes';
import { Caption, FullList, PlacedDialog, place, whole } from '#kit';

/**
 * One person: the head with its frame and level on the left, the name and a wrapping rich text
 * beside it.
 */
const record = (
  <NianMonsterRecordBox width={548} height={112}>
    <picture name="imgHead" {...place(12, 14, 72, 72)} />
    <picture name="imgBorder" skin="avatar-frame" {...place(4, 6, 88, 88)} />
    <Caption name="labLev" {...place(52, 70, 44, 26)} size="note" textAlign="right" />
    <label name="labName" {...place(108, 8, 420, 32)} bold />
    <richText name="htmlStr" {...place(108, 42, 428, 64)} size="second" wrap />
  </NianMonsterRecordBox>
);

/**
 * Two records of 112 and a gap of 4 fill the inner list's height of 228; a taller record would be
 * cut off.
 */
const entry = (
  <NianMonsterRecordGrid width={580} height={280}>
    <picture skin="card" {...whole} />
    <label name="labTime" {...place(24, 12, 400, 28)} size="second" tone="soft" />
    <list name="listRecord" cell={record} rows={2} gapY={4} {...place(16, 44, 548, 228)} />
  </NianMonsterRecordGrid>
);

/** Which beasts were driven away, and by whom. */
export default (
  <PlacedDialog title="惊兽录" width={700} height={1040}>
    <FullList var="listRecord" cell={entry} gapY={12} {...place(60, 100, 580, 870)} empty="它还没有退走过" ink="cat" />
  </PlacedDialog>
);
