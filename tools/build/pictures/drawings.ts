import type { Being } from '#art/hero/look';
import * as art from '#art/index';
import { seal, word } from './word';

/** How a model looks: a row of `looks.tsv`. */
export interface Look {
  draw: string;
  id: string;
  camp: number;
  /** A being, or a creature's kind. */
  kind: string;
  stage: 1 | 2 | 3;
}

interface Drawn {
  /** As SVG text, or a PNG file with two pixels for one unit. */
  picture: string | Buffer;
  /** Pixels for one unit of the SVG, if it isn't the usual number. */
  density?: number;
  /** For the ".sk" file beside it. */
  skeleton?: object;
}

const portrait = ({ draw, id, camp, kind, stage }: Look, form: 'bust' | 'card'): string =>
  draw === 'creature'
    ? art.creaturePortrait(kind, id, stage, form)
    : art.portrait(id, camp, form, (kind || undefined) as Being);

/** `file` is the bare name that the skeleton and its picture get. */
const rig = ({ sheet, skeleton }: ReturnType<typeof art.effect>, file: string) => {
  const textureAtlas = skeleton.textureAtlas.map((atlas) => ({ ...atlas, name: file, imagePath: `${file}.png` }));
  const armature = skeleton.armature as { animation: { name: string }[] }[];
  return { picture: sheet, density: 1, skeleton: { ...skeleton, name: file, textureAtlas, armature } };
};

const drawers = {
  icon: (kind: string, id: string) => ({ picture: art.icon(kind, id) }),
  large: (kind: string, id: string) => ({ picture: art.largeIcon(kind, id) }),
  shard: ({ id, camp, kind }: Look) => ({ picture: art.heroFragment(id, camp, (kind || undefined) as Being) }),
  /** As large as an item. */
  head: (look: Look) => ({
    picture: portrait(look, 'bust').replace('width="200" height="200"', 'width="100" height="100"'),
  }),
  card: (look: Look) => ({ picture: portrait(look, 'card') }),
  /** Alone, for where heroes appear. */
  tall: ({ id, camp, kind }: Look) => ({ picture: art.tall(id, camp, (kind || undefined) as Being), density: 2 }),
  /** Head to hem, for where a guest stands at a door. */
  gown: ({ id, camp, kind }: Look) => ({ picture: art.gowned(id, camp, (kind || undefined) as Being) }),
  /** A beast, large and still. */
  stand: (kind: string, id: string, stage: string) => ({
    picture: art.creatureStanding(kind, id, Number(stage) as Look['stage']),
  }),
  /** Starlight is soft, and comes in many steps. */
  starry: (kind: string, id: string, reached: string) => ({
    picture: art.starFigure(kind, id, Number(reached)),
    density: 1,
  }),
  /** What is soft or far away needs few pixels. */
  backdrop: (name: string) => ({
    picture: art.backdrop(name),
    density: /^(citySky|cityHills|dawn)/.test(name) ? 0.75 : /^(cityWays$|map_)/.test(name) ? 1 : undefined,
  }),
  banner: (name: string, who?: Look) => ({
    picture: art.banner(name, who && [who.id, who.camp, (who.kind || undefined) as Being]),
  }),
  story: (name: string) => ({ picture: art.story(name) }),
  jade: (sum: string) => ({ picture: art.jadeSum(Number(sum)) }),
  building: (name: string) => ({ picture: art.building(name) }),
  word: (text: string) => ({ picture: word(text) }),
  ink: (text: string) => ({ picture: word(text, true) }),
  seal: (text: string) => ({ picture: seal(text) }),
  figure: (look: Look, file: string) =>
    look.draw === 'creature'
      ? rig(art.creature(look.kind, look.id, look.stage), file)
      : rig(art.figure(look.id, look.camp, (look.kind || undefined) as Being), file),
  /** Its first motion has all names that code uses, but for those of others. What loops is at rest, where there is a rest. */
  effect: (kind: string, colour: string, motions: readonly string[], file: string) => {
    const drawn = rig(art.effect(kind, file, { colour: colour || undefined, density: 2 }), file);
    for (const armature of drawn.skeleton.armature)
      armature.animation = motions.map((name) => ({
        ...(armature.animation.find((motion) => motion.name === (name.endsWith('loop') ? 'idle' : name)) ??
          armature.animation[0]),
        name,
      }));
    return drawn;
  },
} satisfies Record<string, (...args: never[]) => Drawn>;

type Drawers = typeof drawers;
/** A drawer's name and what it gets. */
export type Drawing = { [K in keyof Drawers]: [K, ...Parameters<Drawers[K]>] }[keyof Drawers];

export function draw([kind, ...args]: Drawing): Drawn {
  return (drawers[kind] as (...args: unknown[]) => Drawn)(...args);
}

/**
 * The drawing that a picture's name means: "market", or a kind and an id, such as "coin_701001-8", "crop_rice_4" or
 * "card_1001". `text` is what a "word_…" says, which else is what its name says. Undefined if it means none.
 */
export function drawingOf(name: string, looks: ReadonlyMap<string, Look>, text: string): Drawing | undefined {
  if (art.backdropNames.includes(name)) return ['backdrop', name];
  if (art.buildingNames.includes(name)) return ['building', name];
  const [kind, ...id] = name.split('_');
  const look = looks.get(id[0]);
  if (look && id.length === 1 && kind === 'hero') return ['head', look];
  if (look && id.length === 1 && kind === 'card') return ['card', look];
  const whole = name.startsWith('fragment_hero_') && looks.get(id[1]);
  if (whole && whole.draw === 'figure') return ['shard', whole];
  if (kind === 'banner' && art.bannerNames.includes(id[0])) {
    const who = looks.get(id[1]);
    return who || id.length === 1 ? ['banner', id[0], who] : undefined;
  }
  if (kind === 'story' && art.storyNames.includes(id[0])) return ['story', id[0]];
  if (kind === 'jades') return ['jade', id[0]];
  if (look?.draw === 'figure' && id.length === 1 && kind === 'tall') return ['tall', look];
  if (look?.draw === 'figure' && id.length === 1 && kind === 'gown') return ['gown', look];
  if (kind === 'stand' && art.creatureKinds.includes(id[0])) return ['stand', id[0], id[1], id[2]];
  if (kind === 'starry' && art.starKinds.includes(id[0])) return ['starry', id[0], id.at(-2)!, id.at(-1)!];
  if (kind === 'word') return ['word', text || id[0]];
  // Others with that name are items and icons that look like a seal.
  if ((kind === 'seal' && /^\p{Script=Han}/u.test(id[0])) || kind === 'ink') return [kind, id[0]];
  if (kind === 'large' && art.iconKinds.includes(id[0])) return ['large', id[0], id.slice(1).join('/')];
  return id.length && art.iconKinds.includes(kind) ? ['icon', kind, id.join('/')] : undefined;
}
