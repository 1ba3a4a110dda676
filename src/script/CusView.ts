import { Component } from '#engine';

/** Marks a node for code that looks for it. */
export class CusView extends Component {
  _hide = true;
}
