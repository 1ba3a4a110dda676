/*
 * Builds the pet cell for the lists of bonds: a picture with a side of 92 and a star label beneath
 * it, ready as one element.
 */
import { BondPetCell } from '#classes';
import type { Common } from '#kit';
import { place } from '#kit';
import { PetPicture } from './_pet';

/** A pet that a bond needs. */
export const BondPet = (props: Common) => (
  <BondPetCell width={92} height={122} {...props}>
    <PetPicture name="face" side={92} />
    <label name="labStar" {...place(-6, 94, 104, 26)} size="second" tone="soft" textAlign="center" />
  </BondPetCell>
);
export const bondPet = <BondPet />;
