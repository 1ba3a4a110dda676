import type { Button } from '../control/Button';
import type { Class } from '../core/Method';
import type { Component } from './Component';

/** A node with these among its `nodes`, such as `Holds<{ labName: Label }>`. */
export interface Holds<T extends object> {
  readonly nodes: T;
}

/** A node to which its scene attaches this component. */
export interface Scripted<C extends Component> {
  getComponent(type: Class<C>): C;
}

/** A tab bar whose tabs are such buttons. */
export interface Tabbed<T extends Button> {
  readonly items: readonly T[];
}
