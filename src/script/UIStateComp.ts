import { Component } from '#engine';

/** A named state of its node: where it stands and how it looks. NaN and '' leave things as they are. */
export class UIStateComp extends Component {
  name = '';
  X = Number.NaN;
  Y = Number.NaN;
  Width = Number.NaN;
  Height = Number.NaN;
  Left = Number.NaN;
  Right = Number.NaN;
  Top = Number.NaN;
  Bottom = Number.NaN;
  CenterX = Number.NaN;
  CenterY = Number.NaN;
  Skin = '';
  LabelColors = '';
  LabelStrokeColor = '';
  LabelStroke = '';
}
