import { Component } from '#engine';

/** Lets the first run of its node's effect begin in the middle: many of one kind then don't move as one. */
export class EffectPlayFromMiddle extends Component {
  /** Ms. */
  playStart = 0;
}
