/*
 * Lays out a battle between two towers: four floors of her own, seven of foes, a boss floor and
 * the figure that is dragged. The floors are all created at 0, 0 and lie on one another until they
 * are given places. Everything that stands on the ground is handed to `ModePlace` as `living`,
 * apart from the sign and the hint.
 */
import { BattleSwordFloorBox, EditorImg, ModelBox } from '#classes';
import { Caption, ModePlace, place, whole } from '#kit';

/**
 * The box is a mere point of 1 by 1 from which the model is scaled. `model` recurs on every floor
 * and so gets just a name; the other names occur once and become a `var` too.
 */
const Figure = ({ name, x, flip = false, size = 0.52 }: { name: string; x: number; flip?: boolean; size?: number }) => (
  <box name={name} var={name === 'model' ? undefined : name} {...place(x, 114, 1, 1)} scaleX={size} scaleY={size}>
    <ModelBox flip={flip} />
  </box>
);

/**
 * As with the figures, the recurring `fight` gets no `var`.
 */
const Power = ({ name, x }: { name: string; x: number }) => (
  <Caption name={name} var={name === 'fight' ? undefined : name} {...place(x, 16, 110, 36)} size="name" />
);

/** Numbers stand over what lies there, but beside a foe. */
const OVER = 78;
/**
 * Both are left edges of a caption 110 wide: 78 + 55 = 133 is the middle of a floor of 266, while
 * 36 + 55 = 91 lies left of the figure at 188.
 */
const BESIDE = 36;

/**
 * Later children cover earlier ones, so the check mark lies over the figure and the number over
 * both. `ctn` and `dead` stay hidden until they are needed.
 */
const Floor = ({ name, power }: { name: string; power: number }) => (
  <BattleSwordFloorBox var={name} {...place(0, 0, 266, 130)}>
    <picture name="bg" {...whole} />
    <EditorImg name="ctn" {...place(98, 44, 66, 66)} visible={false} />
    <Figure name="model" x={188} flip />
    <picture name="dead" skin="check-on" {...place(160, 58, 48, 48)} visible={false} />
    <Power name="fight" x={power} />
  </BattleSwordFloorBox>
);

/** They stand on the ground, which lies lower on taller phones. */
const towers = (
  <box {...whole} mouseThrough>
    <picture skin="ui/mini/swordPlinths.webp" {...place(14, 1226, 722, 36)} />
    <box var="dragSelect" {...place(0, 0, 750, 1334)} mouseThrough>
      <picture var="imgSelfTop" skin="ui/mini/swordRoof.webp" {...place(16, 600, 306, 120)} />
      {[0, 1, 2, 3].map((i) => (
        <Floor name={`self${i}`} power={OVER} />
      ))}
      {[0, 1, 2, 3, 4, 5, 6].map((i) => (
        <Floor name={`foe${i}`} power={BESIDE} />
      ))}
      <box var="bossBox" {...place(448, 200, 266, 130)}>
        <picture skin="ui/mini/swordCrown.webp" {...place(-20, -90, 306, 120)} />
        <picture skin="ui/mini/di_gezi.webp" {...whole} />
        <Figure name="bossModel" x={188} flip size={0.58} />
        <Power name="bossFight" x={BESIDE} />
      </box>
      <box var="boxZhu" {...place(36, 1096, 110, 124)} mouseEnabled>
        <Figure name="boxModel" x={55} size={0.5} />
        <box var="roleEff" {...place(5, 20, 100, 100)} />
        <Caption var="labFight" {...place(-10, -14, 130, 36)} size="head" tone="notice" />
      </box>
    </box>
  </box>
);

/** A climb: the hero's tower, and that of the others. */
export default (
  <ModePlace title="借力塔" picture="ui/mini/swordDusk.webp" help="" fixed lower={1} living={towers}>
    <picture skin="sign" {...place(305, 104, 140, 48)}>
      <label var="labStage" {...whole} ground="ink" textAlign="center" />
    </picture>
    <Caption var="labHint" {...place(75, 176, 600, 40)} size="name" text="把她拖到打得过的那一层，对手的力气就归她" />
  </ModePlace>
);
