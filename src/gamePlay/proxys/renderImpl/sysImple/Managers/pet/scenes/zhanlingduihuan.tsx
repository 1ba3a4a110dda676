/*
 * Lays out the panel for trading pet pieces as a list of rows, each with two pets, an arrow
 * between them and a button.
 */
import { PetChangeCell } from '#classes';
import { Button, FullList, FullPanel, place, whole } from '#kit';
import { PetPicture } from './_pet';

/**
 * One half of a trade. The prefix gives names such as lPet and rCount, by which the cell tells the
 * halves apart. From 290 the right half reaches 510, just short of the button at 512.
 */
const side = (name: 'l' | 'r', x: number) => [
  <PetPicture name={`${name}Pet`} side={100} x={x} y={14} />,
  <label name={`${name}Count`} {...place(x + 110, 26, 100, 36)} size="name" bold />,
  <label name={`${name}Have`} {...place(x + 110, 70, 110, 28)} size="second" tone="soft" />,
];

const trade = (
  <PetChangeCell width={678} height={128}>
    <picture skin="row" {...whole} />
    {side('l', 16)}
    <picture skin="btn-arrow" {...place(234, 44, 40, 40)} />
    {side('r', 290)}
    <Button name="btnChange" kind="neutral" small {...place(512, 28, 150, 72)} label="兑换" />
  </PetChangeCell>
);

/** Pieces of one pet become those of another. */
export default (
  <FullPanel title="碎片兑换" coins={[]}>
    <FullList var="listChange" cell={trade} gapY={12} />
  </FullPanel>
);
