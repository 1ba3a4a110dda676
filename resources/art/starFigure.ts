import { animate, creatureKinds } from './creature';
import { person } from './figure';
import type { Being, Weapon } from './hero/look';
import { lookOf } from './hero/look';
import { mix } from './palette';
import type { Bone, Part } from './skeleton/assemble';
import { resting } from './skeleton/pose';
import { picture, place } from './svg';
import type { Washes } from './wash';

interface Ink {
  /** What was dark takes this colour. */
  readonly dark: string;
  readonly light: string;
  /** Keeps the names of its gradients apart. */
  readonly mark: string;
}

const LIT: Ink = { dark: '#2F74D0', light: '#FBFFF2', mark: 'l' };
const NEXT: Ink = { dark: '#14506A', light: '#8FE8D0', mark: 'n' };
const DARK: Ink = { dark: '#111C4E', light: '#3A52A0', mark: 'd' };

/** Which part each star lights; what a body lacks keeps its star without one. */
const beastly = ['tail', 'hindNear', 'hindFar', 'body', 'foreNear', 'foreFar', 'head', 'halo'];
const winged = ['tail', 'foreNear', 'foreFar', 'body', 'wingFar', 'wingNear', 'head', 'halo'];
const shelled = ['tail', 'hindNear', 'hindFar', 'shell', 'foreNear', 'foreFar', 'head', 'halo'];
const coiled = ['tail', 'coils', '', 'coil', '', 'neck', 'head', 'halo'];
const orders: Readonly<Record<string, readonly string[]>> = {
  crane: winged,
  hawk: winged,
  phoenix: winged,
  tortoise: shelled,
  serpent: coiled,
};
/** Where it stands, and how large: horns and wings need room. */
const stands: Readonly<Record<string, readonly [x: number, size: number]>> = {
  deer: [370, 2.6],
  crane: [390, 2.5],
  tortoise: [350, 2.6],
  hawk: [380, 2.4],
  serpent: [360, 2.6],
  phoenix: [420, 2.4],
  qilin: [390, 2.7],
  dragon: [340, 2.35],
};
const GROUND = 650;

/** Who shows the stances of each calling. */
const masters: Readonly<Record<string, readonly [id: string, camp: number, being: Being, size: number]>> = {
  sword: ['3012', 3, 'man', 2.66],
  staff: ['1014', 1, 'elder', 2.66],
  mace: ['2016', 2, 'giant', 1.95],
  lute: ['4013', 4, 'woman', 2.66],
};
export const starKinds: readonly string[] = [...creatureKinds, ...Object.keys(masters)];
/** A guild's stances, by the part that each lights. */
const stances = {
  torso: /torso/,
  guard: /shoulders|restArm|restHand/,
  weapon: /weapon|leadHand|leadArm/,
  skirt: /skirt/,
  legs: /backLeg|frontLeg|train/,
  head: /head|tresses/,
};
type Stance = keyof typeof stances;
/** Each calling begins with what it is known for. */
const firsts: Readonly<Record<string, readonly Stance[]>> = {
  mace: ['torso', 'guard', 'weapon'],
  lute: ['torso', 'weapon', 'guard'],
};
const steps = (kind: string): readonly Stance[] => [
  ...(firsts[kind] ?? (['weapon', 'torso', 'guard'] as const)),
  ...(['skirt', 'legs', 'head'] as const),
];

/** How many stars a figure has. */
export const stepsOf = (kind: string): number => (masters[kind] ? steps(kind).length : beastly.length);

/** A creature or a master of the guild in the sky, 700 x 700: what was reached shines, what comes next glimmers. */
export function starFigure(kind: string, id: string, reached: number): string {
  const master = masters[kind];
  if (master) {
    const [id, camp, being, size] = master;
    const { bones, parts, washes } = person({ ...lookOf(id, camp, being), weapon: kind as Weapon });
    const stepOf = (part: string) => steps(kind).findIndex((stance) => stances[stance].test(part));
    return inStars([322, size], bones, parts, washes, stepOf, reached);
  }
  const { bones, parts, washes } = animate(kind, id, 3);
  const order = orders[kind] ?? beastly;
  // The halo is no more than a guess until its star burns.
  const shown = parts.filter(({ name }) => name !== 'halo' || reached >= order.length);
  return inStars(
    stands[kind] ?? [404, 2.8],
    bones,
    shown,
    washes,
    (part) => order.indexOf(part === 'neck' && order === beastly ? 'body' : part),
    reached,
  );
}

function inStars(
  [x, size]: readonly [number, number],
  bones: readonly Bone[],
  parts: readonly Part[],
  washes: Washes,
  stepOf: (part: string) => number,
  reached: number,
): string {
  const gradients = washes.define(parts.map(({ drawing }) => drawing).join('')).match(/^<defs>.*?<\/defs>/s)?.[0] ?? '';
  const body = parts.map((part) => {
    const step = stepOf(part.name);
    if (step < 0) return '';
    return toned(resting(bones, [part]), step < reached ? LIT : step === reached ? NEXT : DARK);
  });
  const inks = [LIT, NEXT, DARK].map((ink) => toned(gradients, ink));
  return picture(700, 700, inks.join('') + place(`translate(${x} ${GROUND}) scale(${size})`, ...body));
}

/** A drawing between two colours. */
function toned(drawing: string, { dark, light, mark }: Ink): string {
  return drawing
    .replace(/"#([\dA-Fa-f]{2})([\dA-Fa-f]{2})([\dA-Fa-f]{2})"/g, (_, ...parts: string[]) => {
      const [red = 0, green = 0, blue = 0] = parts.slice(0, 3).map((part) => Number.parseInt(part, 16));
      return `"${mix(dark, light, Math.min(1, ((red * 0.3 + green * 0.59 + blue * 0.11) / 255) * 1.08))}"`;
    })
    .replace(/( id="| href="#|url\(#)/g, `$1${mark}`);
}
