/*
 * Draws every house into one box, named by number, for a ViewSwitcher to choose from.
 */
import { ViewSwitcher } from '#classes';
import type { Common } from '#kit';
import { whole } from '#kit';

/**
 * The position is the building's type: the altar stands at 6.
 */
const houses = ['homeHall', 'homeSchool', 'homeNest', 'homeCedars', 'homeGarden', 'homeTower', 'homeAltar'];

/** Shows one of the buildings, by its type. */
export const Houses = (props: Common) => (
  <box {...props}>
    <ViewSwitcher />
    {houses.map((house, type) => (
      <picture name={`${type}`} skin={`ui/homeland/${house}.webp`} {...whole} />
    ))}
  </box>
);
