import { create, Label } from '#engine';

/** A small text on a cell, with an outline so that it stands out from any picture. */
export const cellLabel = (place: Partial<Label>) => (): Label =>
  create(Label, { bold: true, fontSize: 20, color: '#EDEEF0', stroke: 3, strokeColor: '#242424', ...place });
