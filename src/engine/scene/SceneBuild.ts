import { Rectangle } from '../core/Rectangle';
import { report } from '../core/report';
import { onReset } from '../core/reset';
import { Sprite } from '../display/Sprite';
import { Component } from './Component';
import type { SceneComponent, SceneNode, SceneProps } from './SceneNode';
import type { Scenes } from './Scenes';
import { setProperty } from './setProperty';

const PLACE = new Set(['x', 'y', 'left', 'right', 'top', 'bottom', 'centerX', 'centerY']);

/** What a scene tells those who open it: they read it from `ui`. */
const TOLD = new Set(['var', 'atlas', 'decoration', 'headline', 'loadList', 'cacheImg']);

/** One fault of a scene is one line in the log, however often it is built. */
const told = new Set<string>();
onReset(() => told.clear());

function tell(message: string, error?: unknown): void {
  if (told.has(message)) return;
  told.add(message);
  report(message, error);
}

/** One scene on its way: first all nodes, parents before children; then what joins them. */
export class SceneBuild {
  /** In file order, as `refs` count them. */
  private readonly _nodes: Sprite[] = [];
  private readonly _links: [target: object, refs: Readonly<Record<string, number>>][] = [];
  private readonly _scripts: [owner: Sprite, scripts: readonly SceneComponent[]][] = [];

  constructor(
    private readonly _scenes: Scenes,
    /** The sprite that the root's description is for, and that gets the fields; null to make one. */
    private readonly _view: Sprite | null,
  ) {}

  run(node: SceneNode): Sprite {
    const root = this._put(node, null);
    for (const [target, refs] of this._links) this._link(target, refs);
    const components = this._scripts.flatMap(([owner, scripts]) =>
      scripts.map((script) => this._attach(owner, script)),
    );
    for (const component of components) if (component) attempt(component, () => component.ready());
    return root;
  }

  private _put(node: SceneNode, parent: Sprite | null): Sprite {
    const sprite = parent ? this._make(node) : (this._view ?? this._make(node));
    this._nodes.push(sprite);
    if (node.scene === undefined) {
      describe(sprite, node);
      setAll(sprite, node.props, node.class === undefined);
      if (node.cell !== undefined) this._setCell(sprite, node.cell);
      parent?.addChild(sprite);
      attempt(sprite, () => sprite.created());
    } else parent?.addChild(sprite);
    if (this._view && node.props.var !== undefined) Object.assign(this._view, { [node.props.var]: sprite });
    if (node.refs) this._links.push([sprite, node.refs]);
    if (node.comps) this._scripts.push([sprite, node.comps]);
    if (node.child) for (const child of node.child) this._put(child, sprite);
    return sprite;
  }

  private _make(node: SceneNode): Sprite {
    if (node.scene !== undefined) return this._makeScene(node, node.scene);
    const own = node.class === undefined ? null : this._construct(node.class, Sprite);
    return own ?? this._construct(node.type, Sprite) ?? new Sprite();
  }

  /** The scene that stands at this node: complete, with its own fields and components. */
  private _makeScene({ props }: SceneNode, name: string): Sprite {
    const root = this._scenes.get(name);
    if (!root) {
      tell(`There is no scene "${name}"`);
      return new Sprite();
    }
    // Its place in its own file says nothing about its place here.
    const own = Object.entries(root.props).filter(([key]) => !PLACE.has(key));
    const placed = { ...root, props: { ...Object.fromEntries(own), ...props } };
    if (root.class !== undefined) return this._scenes.build(placed);
    const view = this._construct('View', Sprite) ?? new Sprite();
    this._scenes.fill(view, placed);
    return view;
  }

  private _construct<T extends Sprite | Component>(name: string, kind: abstract new () => T): T | null {
    const type = this._scenes.classOf(name);
    if (!type) tell(`No class "${name}" is registered for scenes`);
    else
      try {
        const made = new type();
        if (made instanceof kind) return made;
        tell(`"${name}" is no ${kind.name}`);
      } catch (error) {
        tell(`"${name}" can't be made`, error);
      }
    return null;
  }

  private _setCell(sprite: Sprite, cell: SceneNode | string): void {
    const template = typeof cell === 'string' ? this._scenes.get(cell) : cell;
    if (template) setOne(sprite, 'cellTemplate', template);
    else tell(`There is no scene "${cell}"`);
  }

  private _link(target: object, refs: Readonly<Record<string, number>>): void {
    for (const name in refs) setOne(target, name, this._nodes[refs[name]] ?? null);
  }

  private _attach(owner: Sprite, script: SceneComponent): Component | null {
    const component = this._construct(script.class, Component);
    if (!component) return null;
    owner.components.add(component);
    setAll(component, script.props, false);
    if (script.refs) this._link(component, script.refs);
    return component;
  }
}

function describe(sprite: Sprite, node: SceneNode): void {
  const described: { ui: SceneProps; uiJSON: SceneNode | null } = sprite;
  described.ui = node.props;
  described.uiJSON = node;
}

/** A client's class may have fields that exist only once they are set; the engine's have none. */
function setAll(target: object, props: SceneProps, known: boolean): void {
  for (const name in props) {
    if (TOLD.has(name)) continue;
    if (known && !(name in target)) tell(`${target.constructor.name} has no property "${name}"`);
    else if (name === 'hitArea') setOne(target, name, new Rectangle(...props.hitArea!));
    else setOne(target, name, props[name]);
  }
}

function setOne(target: object, name: string, value: unknown): void {
  try {
    setProperty(target, name, value);
  } catch (error) {
    tell(`"${name}" of ${target.constructor.name} can't be set`, error);
  }
}

function attempt(target: object, hook: () => void): void {
  try {
    hook();
  } catch (error) {
    report(`${target.constructor.name} failed while its scene was built`, error);
  }
}
