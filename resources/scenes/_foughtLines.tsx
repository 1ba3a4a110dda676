import { PartnerItem } from '#classes';
import type { Common, SceneElement } from '#kit';
import { Button, ItemBox, place } from '#kit';

type Class = (props: Common) => SceneElement;

/** Places of a line-up; whoever stood there covers his. */
const places = [0, 1, 2, 3, 4, 5].map((i) => (
  <picture skin="cell-empty" {...place((i % 3) * 90, Math.floor(i / 3) * 90, 84, 84)} />
));
const hero = (
  <PartnerItem width={84} height={84}>
    <ItemBox name="ctn" side={84} />
  </PartnerItem>
);

/** A fight between two line-ups, hero by hero, with its replay: 610 x 380. */
export const FoughtLines = ({ as: Cell, side: Side }: { as: Class; side: Class }) => {
  const line = (name: string, x: number) => (
    <Side name={name} {...place(x, 56, 270, 250)}>
      {places}
      <list name="listCard" cell={hero} columns={3} gapX={6} gapY={6} {...place(0, 0, 264, 174)} />
      <label name="labCP" {...place(0, 186, 190, 32)} bold tone="notice" />
      <picture name="imgRst" {...place(200, 180, 60, 44)} />
    </Side>
  );
  return (
    <Cell width={610} height={380}>
      <picture skin="card" left={0} right={0} top={0} bottom={0} />
      <label name="labChlgT" {...place(24, 14, 260, 30)} size="second" tone="soft" />
      <label name="labRound" {...place(330, 14, 256, 30)} size="second" tone="soft" textAlign="right" />
      {line('boxLeft', 24)}
      {line('boxRight', 322)}
      <Button name="btnFightRcd" kind="mist" small {...place(230, 292, 150, 72)} label="回放" />
    </Cell>
  );
};
