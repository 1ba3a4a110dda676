/*
 * Lays out the panel of all bonds as a list of rows, each with the bond's name, star and state,
 * its pets, its effect, a progress bar and a button to look closer.
 */
import { RelationCell } from '#classes';
import { Button, Caption, FullList, FullPanel, place, RedDot, whole } from '#kit';
import { bondPet } from './_bond';

/**
 * The pet list is 276 wide, exactly three bond cells of 92 without gaps; a wider cell would no
 * longer fit three in a row.
 */
const bond = (
  <RelationCell width={678} height={204}>
    <picture skin="card" {...whole} />
    <label name="name" {...place(24, 16, 190, 36)} size="name" bold />
    <label name="star" {...place(216, 18, 60, 32)} bold tone="notice" />
    <label name="state" {...place(500, 18, 154, 32)} size="second" tone="soft" textAlign="right" />
    <list name="listPet" cell={bondPet} {...place(24, 62, 276, 122)} columns={3} gapX={0} />
    <label name="desc" {...place(308, 66, 190, 80)} size="second" bold textAlign="center" wrap />
    <progressBar name="way" skin="progress" x={308} y={158} width={190} value={0}>
      <Caption name="labWay" {...place(0, -3, 190, 30)} size="note" />
    </progressBar>
    <Button name="look" kind="neutral" small {...place(510, 86, 144, 72)} label="查看" />
    <RedDot quiet name="tip" right={18} top={80} />
  </RelationCell>
);

/** All bonds among pets. */
export default (
  <FullPanel title="灵宠羁绊" coins={[]}>
    <FullList var="listRelation" cell={bond} gapY={12} />
  </FullPanel>
);
