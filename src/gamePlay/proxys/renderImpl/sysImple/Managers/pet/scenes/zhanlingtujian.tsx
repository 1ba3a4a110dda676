import { RelationCell } from '#classes';
import { Button, FullList, FullPanel, place, RedDot, whole } from '#kit';
import { bondPet } from './_bond';

const bond = (
  <RelationCell width={678} height={210}>
    <picture skin="card" {...whole} />
    <label name="name" {...place(24, 16, 190, 36)} size="name" bold />
    <label name="star" {...place(216, 18, 60, 32)} bold tone="notice" />
    <label name="state" {...place(500, 18, 154, 32)} size="second" tone="soft" textAlign="right" />
    <list name="listPet" cell={bondPet} {...place(24, 66, 292, 122)} columns={3} gapX={8} />
    <label name="desc" {...place(326, 66, 180, 116)} size="second" tone="gain" wrap />
    <Button name="look" kind="neutral" small {...place(510, 90, 144, 72)} label="查看" />
    <RedDot name="tip" right={18} top={84} />
  </RelationCell>
);

/** All bonds among pets. */
export default (
  <FullPanel title="灵宠羁绊" coins={[]}>
    <FullList var="listRelation" cell={bond} gapY={12} />
  </FullPanel>
);
