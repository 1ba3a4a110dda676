import type { Card } from '#game';
import { WarDrumTpl } from '#game';

/** A hero's drum. Before it is first raised it is that of the hero's job. */
export const drumOf = ({ job, wardrumLev, wardrumType }: Card): WarDrumTpl | null =>
  WarDrumTpl.find(wardrumLev ? wardrumType : job, wardrumLev);
