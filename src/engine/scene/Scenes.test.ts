import { beforeEach, describe, expect, it } from 'vitest';
import { Box } from '../container/Box';
import { reportTo } from '../core/report';
import { resetEngine } from '../core/reset';
import { Sprite } from '../display/Sprite';
import { stage } from '../display/Stage';
import { mainLoop } from '../time/MainLoop';
import { Component } from './Component';
import './controls';
import type { SceneNode } from './SceneNode';
import { scenes } from './Scenes';
import { View } from './View';

/** What happened, in order. */
let told: string[];

class Node extends Box {
  label = '';
  sibling: Sprite | null = null;
  protected override onCreate(): void {
    told.push(`${this.name} created ${this.width} ${this.children.length}`);
  }
  protected override onAwake(): void {
    told.push(`${this.name} awake`);
  }
}

class Script extends Component {
  id = 0;
  target!: Sprite;
  protected override onAttach(): void {
    told.push(`${this.id} attach to ${this.owner.name}, knows ${this.target?.name}`);
  }
  protected override onAwake(): void {
    told.push(`${this.id} awake`);
  }
  protected override onEnable(): void {
    told.push(`${this.id} enable`);
  }
  protected override onStart(): void {
    told.push(`${this.id} start`);
  }
  protected override onFrame(): void {
    told.push(`${this.id} frame`);
  }
  protected override onDisable(): void {
    told.push(`${this.id} disable`);
  }
  protected override onDestroy(): void {
    told.push(`${this.id} destroy`);
  }
}

class triedUI extends View {
  static override readonly scene = 'tried';
  inner!: Sprite;
  last!: Sprite;
}

const node = (name: string, more: Partial<SceneNode> = {}): SceneNode => ({
  type: 'Box',
  class: 'test.Node',
  props: { name },
  ...more,
});

beforeEach(() => {
  resetEngine();
  told = [];
  reportTo((message) => told.push(message));
  scenes.registerClass('test.Node', Node);
  scenes.registerClass('test.Script', Script);
});

describe('hooks', () => {
  const script = (id: number) => ({ class: 'test.Script', props: { id }, refs: { target: 3 } });
  const tried: SceneNode = {
    type: 'Box',
    props: { width: 750, height: 1334 },
    child: [
      node('a', {
        props: { name: 'a', left: 10, right: 20 },
        comps: [script(1), script(2)],
        child: [node('b', { comps: [script(3)], props: { name: 'b', var: 'inner' } })],
      }),
      node('c', { props: { name: 'c', var: 'last' } }),
    ],
  };
  let view: triedUI;

  const steps: [string, () => void, string[]][] = [
    [
      'builds parents first, then joins the nodes',
      () => {
        view = new triedUI();
      },
      [
        'a created 720 0',
        'b created 0 0',
        'c created 0 0',
        '1 attach to a, knows c',
        '2 attach to a, knows c',
        '3 attach to b, knows c',
      ],
    ],
    [
      'wakes children first, components before their node',
      () => stage.addChild(view),
      ['3 awake', '3 enable', 'b awake', '1 awake', '1 enable', '2 awake', '2 enable', 'a awake', 'c awake'],
    ],
    [
      'starts before the first frame',
      () => mainLoop.step(16),
      ['3', '1', '2'].flatMap((id) => [`${id} start`, `${id} frame`]),
    ],
    ['disables', () => view.removeSelf(), ['3 disable', '1 disable', '2 disable']],
    ['rests while off the stage', () => mainLoop.step(16), []],
    ['enables again, and only that', () => stage.addChild(view), ['3 enable', '1 enable', '2 enable']],
    ['goes on with its frames', () => mainLoop.step(16), ['3 frame', '1 frame', '2 frame']],
    ['ends', () => view.destroy(), ['3 disable', '1 disable', '2 disable', '3 destroy', '1 destroy', '2 destroy']],
  ];

  it('run in order', () => {
    scenes.add({ tried });
    for (const [name, step, expected] of steps) {
      told = [];
      step();
      expect(told, name).toEqual(expected);
    }
    expect([view.inner.name, view.last.name]).toEqual(['b', 'c']);
  });
});

describe('inner scenes', () => {
  const cell = node('cell', { props: { name: 'cell', width: 100, height: 50, left: 0, bottom: 0 } });
  const panel: SceneNode = {
    type: 'Box',
    props: { width: 300, height: 200, y: 0 },
    child: [node('x', { props: { name: 'x', var: 'last' } })],
  };

  it('stand where the outer scene says, and keep their nodes to themselves', () => {
    const put = (scene: string, name: string): SceneNode => ({ type: 'View', scene, props: { x: 7, y: 9, var: name } });
    const refs = { sibling: 3 };
    scenes.add({
      cell,
      panel,
      tried: { type: 'Box', props: {}, child: [put('panel', 'inner'), put('cell', 'other'), node('end', { refs })] },
    });
    const view = new triedUI();
    const { inner, other, last } = view as triedUI & { other: Node };
    expect([inner, other].map(({ x, y, width, height }) => [x, y, width, height])).toEqual([
      [7, 9, 300, 200],
      [7, 9, 100, 50],
    ]);
    expect(last).toBeUndefined();
    expect((inner as triedUI).last.name).toBe('x');
    expect(other).toBeInstanceOf(Node);
    expect((view.children[2] as Node).sibling).toBe(view.children[2]);
  });
});

describe('what a scene can have wrong is told once and passed over', () => {
  const broken = class extends Sprite {
    constructor() {
      super();
      throw new Error('no');
    }
  };
  const cases: [string, Partial<SceneNode>, string][] = [
    ['a type', { type: 'Bax', class: undefined }, 'No class "Bax" is registered for scenes'],
    ['a class', { class: 'test.Nod' }, 'No class "test.Nod" is registered for scenes'],
    ['a class that fails', { class: 'test.Broken' }, `"test.Broken" can't be made`],
    ['a component in place of a control', { class: 'test.Script' }, '"test.Script" is no Sprite'],
    ['a property', { class: undefined, props: { wdth: 5, height: 5 } }, 'Box has no property "wdth"'],
    [
      'a property that is read only',
      { class: undefined, props: { parent: 5, height: 5 } },
      '"parent" of Box can\'t be set',
    ],
    ['a component', { comps: [{ class: 'test.Gone', props: {} }] }, 'No class "test.Gone" is registered for scenes'],
    ['an inner scene', { scene: 'gone' }, 'There is no scene "gone"'],
    ['a cell', { cell: 'gone' }, 'There is no scene "gone"'],
  ];

  it.each(cases)('%s', (_, more, message) => {
    scenes.registerClass('test.Broken', broken);
    const faulty: SceneNode = { type: 'Box', props: {}, child: [node('a', { props: {}, ...more }), node('b')] };
    for (let i = 0; i < 2; i++) expect(scenes.build(faulty).children).toHaveLength(2);
    expect(told.filter((line) => !line.includes('created'))).toEqual([message]);
  });
});
