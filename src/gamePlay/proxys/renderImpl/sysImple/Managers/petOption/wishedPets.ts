import type { PetTpl } from '#game';
import { PetTpl as Pets, TplTable } from '#game';
import { PetOptionalTpl } from './PetOptionalTpl';

/** A pet that the whistle may call. */
export interface WishedPet {
  readonly pet: PetTpl;
  /** The draw that brings it at the latest. */
  readonly reqCnt: number;
  readonly showname: string;
}

export const wishedPets = (): readonly WishedPet[] =>
  TplTable.getTbl(PetOptionalTpl)
    .getFlattenList()
    .flatMap(({ name: showname, petId, reqCnt }) => {
      const pet = Pets.queryByID(petId);
      return pet ? [{ pet, reqCnt, showname }] : [];
    });
