import { create, Label } from '#engine';

export const PALE = '#EDEEF0';

/** A small text on a cell, with an outline so that it stands out from any picture. */
export const cellLabel = (place: Partial<Label>) => (): Label =>
  create(Label, { bold: true, fontSize: 20, color: PALE, stroke: 3, strokeColor: '#242424', ...place });
