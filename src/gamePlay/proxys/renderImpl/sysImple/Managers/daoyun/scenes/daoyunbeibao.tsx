/*
 * Lays out the sheet in which a talent is picked: a scrolling list with one row per talent, and a
 * text for when there is none.
 */
import { DaoyunBagCell, EditorImg } from '#classes';
import { Button, FullList, SmallSheet } from '#kit';

/**
 * The button btnTake and the label lock take the same column at the right edge, so showing both
 * would draw one over the other.
 */
const talent = (
  <DaoyunBagCell width={678} height={140}>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    <picture skin="cell-red" x={18} y={22} width={96} height={96} />
    <EditorImg name="icon" x={26} y={30} width={80} height={80} />
    <label name="name" x={132} y={16} width={330} height={32} size="name" bold />
    <richText name="desc" x={132} y={54} width={350} height={76} size="second" wrap />
    <Button name="btnTake" kind="neutral" small label="替换" right={24} y={34} width={150} />
    <label name="lock" right={24} y={54} width={150} height={30} size="second" tone="off" textAlign="center" />
  </DaoyunBagCell>
);

/** Talents of a hero's job. */
export default (
  <SmallSheet title="选择道韵" height={760}>
    <FullList var="listTalent" cell={talent} gapY={12} empty="这个职业还没有道韵" />
  </SmallSheet>
);
