import type { Class } from '../core/Method';
import { report } from '../core/report';
import type { Sprite } from '../display/Sprite';
import type { Component } from './Component';

/** The components of one sprite, and the moments when their hooks run. */
export class Components {
  private _list: readonly Component[] = [];

  constructor(private readonly _owner: Sprite) {}

  add<T extends Component>(component: T): T {
    this._list = [...this._list, component];
    component.attach(this._owner);
    return component;
  }

  remove(component: Component): void {
    this._list = this._list.filter((other) => other !== component);
  }

  get<T extends Component>(type: Class<T>): T | null {
    return this.all(type)[0] ?? null;
  }

  all<T extends Component>(type: Class<T>): T[] {
    return this._list.filter((component): component is T => component instanceof type);
  }

  /** Runs one hook of each, whatever the others did. */
  each(run: (component: Component) => void): void {
    for (const component of this._list) {
      if (component.destroyed) continue;
      try {
        run(component);
      } catch (error) {
        report(`Component ${component.constructor.name} of "${this._owner.name}" failed`, error);
      }
    }
  }
}
