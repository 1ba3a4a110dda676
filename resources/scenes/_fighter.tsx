import { CombatStage, EditorImg, TweenProgBar, ViewSwitcher } from '#classes';
import { Caption } from '#kit';
import type { Skin } from '#skins';
import type { Common } from '../kit/controls';

const LIFE = 96;
/** Of the figures: three stand one below the other. */
const SIZE = 0.78;
const camps = [0, 1, 2, 3, 4, 5, 6];
const status = (
  <box width={24} height={24}>
    <EditorImg name="icon" width={24} height={24} />
  </box>
);

interface Slot extends Common {
  /** Stands at the right and looks to the left. */
  foe?: boolean;
}

/** Where one fighter stands in a battle: the figure, its life at its feet and its states. Its x axis points to the enemy. */
export const Fighter = ({ foe, ...props }: Slot) => {
  const forth = foe ? -1 : 1;
  const bar = (name: string, skin: Skin) => <TweenProgBar name={name} skin={skin} width={LIFE} height={18} value={0} />;
  return (
    <CombatStage width={160} height={200} mouseThrough {...props}>
      <box name="boxRoot" x={80} y={190} width={1} height={1} scaleX={forth}>
        <box name="boxModelBG" width={1} height={1}>
          <ViewSwitcher />
        </box>
        <picture skin="shadow" x={-55} y={-12} width={110} height={26} />
        <box name="boxModel" width={1} height={1} scaleX={SIZE} scaleY={SIZE} />
        <box name="boxHud" width={1} height={1} scaleX={forth}>
          <picture name="imgHPBg" skin="hp" x={-LIFE / 2} y={6} width={LIFE} height={18}>
            {bar('progHP1', foe ? 'hp-foe' : 'hp')}
            {bar('progHP', foe ? 'hp-foe' : 'hp')}
            {bar('progShield', 'hp-shield')}
            {bar('progEShield', 'hp-element')}
            <TweenProgBar name="progEnergy" skin="rage" y={17} width={LIFE} height={12} value={0} />
          </picture>
          <box name="boxCamp" x={-LIFE / 2 - 16} y={2} width={28} height={28}>
            <ViewSwitcher />
            {camps.map((camp) => (
              <picture name={`${camp}`} skin={`camp-${camp}` as Skin} width={28} height={28} />
            ))}
          </box>
          <Caption name="labLev" x={18} y={-14} width={46} height={24} size="note" textAlign="right" />
          <label
            name="labName"
            x={-140}
            y={0}
            width={280}
            height={44}
            size="title"
            brush
            tone="gilt"
            outline="dark"
            textAlign="center"
            visible={false}
          />
          <Caption name="labHP" x={-70} y={3} width={140} height={24} size="note" visible={false} />
          <list name="listBuffs" x={-62} y={38} width={124} height={24} columns={5} gapX={1} cell={status} />
        </box>
      </box>
    </CombatStage>
  );
};

/** The feet of the six on the left: three in front, then three behind. Those on the right stand opposite. */
const feet = [
  [262, 536],
  [262, 726],
  [262, 916],
  [92, 614],
  [92, 804],
  [92, 994],
] as const;

type Places = Readonly<Record<number, readonly [number, number]>>;

/** Both sides, in the middle of a tall phone's height. `places` are the feet of those on the left, by their numbers. */
export const Sides = ({ places = feet }: { places?: Places }) => {
  const side = (name: string, slot: string, foe: boolean) => (
    <box var={name} left={0} right={0} centerY={0} height={1334} mouseThrough>
      {Object.entries(places)
        // Nobody's hat covers the life of who stands behind.
        .sort(([, [, a]], [, [, b]]) => b - a)
        .map(([i, [x, y]]) => (
          <Fighter var={`${slot}${i}`} foe={foe} x={(foe ? 750 - x : x) - 80} y={y - 190} />
        ))}
    </box>
  );
  return (
    <box left={0} right={0} top={0} bottom={0} mouseThrough>
      {side('boxSelfStage', 'boxSelfStage', false)}
      {side('boxTargetStage', 'boxTarStage', true)}
    </box>
  );
};

/** Pictures and effects behind the fighters, as high as the tallest phone. The client puts the fighters right above them. */
export const fieldLayers = () =>
  ['boxField0', 'boxFieldEffect0', 'boxField1', 'boxFieldEffect1'].map((name) => (
    <box var={name} centerX={0} centerY={0} width={750} height={1625} mouseThrough />
  ));
