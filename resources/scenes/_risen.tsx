import { EditorImg, GrownAttr } from '#classes';
import type { Common } from '#kit';
import { Caption, Overlay, Ribbon, whole } from '#kit';

const text = { height: 40, ground: 'ink', textAlign: 'center' } as const;

const Arrow = () => (
  <picture
    name="imgGrown"
    skin="arrow-up"
    x={336}
    y={5}
    width={30}
    height={30}
    rotation={90}
    anchorX={0.5}
    anchorY={0.5}
  />
);

/** A fact before and after. */
export const Change = ({ label, before, after, y }: { label: string; before: string; after: string; y: number }) => (
  <box x={0} y={y} width={560} height={40}>
    <label {...text} x={0} y={0} width={190} tone="soft" text={label} />
    <label var={before} {...text} x={200} y={0} width={120} size="name" bold />
    <Arrow />
    <label var={after} {...text} x={390} y={0} width={150} size="name" bold tone="notice" />
  </box>
);

const attr = (
  <GrownAttr width={560} height={40}>
    <label name="labName" {...text} x={0} y={0} width={190} tone="soft" />
    <label name="labAttr" {...text} x={200} y={0} width={120} bold />
    <Arrow />
    <label name="labNew" {...text} x={390} y={0} width={150} size="name" bold tone="gain" />
  </GrownAttr>
);

const Skill = ({ index }: { index: number }) => (
  <box var={`skill${index}`} x={index * 120} y={5} width={90} height={90} anchorX={0.5} anchorY={0.5}>
    <picture skin="cell-purple" {...whole} />
    <EditorImg name="imgSkill1" x={8} y={8} width={74} height={74} />
    <Caption name="labSkillLev1" x={8} y={60} width={72} height={26} size="second" textAlign="right" />
    <picture name="effUp" skin="arrow-up" right={-10} top={-10} visible={false} />
    <label
      name="effNew"
      right={-14}
      top={-12}
      width={36}
      height={30}
      bgColor="#CF4343"
      ground="ink"
      size="note"
      bold
      textAlign="center"
      text="新"
      visible={false}
    />
  </box>
);

/** More than anybody has before the realms. */
const STARS = 12;

interface RisenProps {
  /** How it was, and how it is now: "cardOld" and "cardNew". */
  both: Common['children'];
  /** Of the line between them, for the light and for what changed besides: two lines fit. */
  facts: Common['children'];
}

/** A star more: before and after, and what grew. Its manager is a `RisenPanel`. */
export const Risen = ({ both, facts }: RisenProps) => (
  <Overlay mouseThrough={false} mouseEnabled>
    <box name="boxAll" centerX={0} centerY={0} width={750} height={1120} mouseThrough>
      <picture skin="band" left={0} right={0} top={60} height={1020} />
      <picture skin="ui/rise/risenSky.webp" left={0} right={0} top={60} height={560} />
      <Ribbon text="升星成功" top={0} />
      {both}
      <picture skin="ui/rise/risenMist.webp" left={0} right={0} top={500} height={122} />
      <box x={268} y={430} width={1} height={1}>
        <picture
          var="arrow"
          skin="arrow-up"
          x={0}
          y={0}
          width={48}
          height={48}
          rotation={90}
          anchorX={0.5}
          anchorY={0.5}
        />
      </box>
      <box var="imgEff" x={520} y={500} width={1} height={1} />
      {/* All stars lie on the ring of the moon; the new one falls to its place. */}
      <box x={510} y={350} width={1} height={1} mouseThrough>
        <box var="boxRing" width={1} height={1} mouseThrough>
          {Array.from({ length: STARS }, () => (
            <picture skin="star" width={44} height={44} anchorX={0.5} anchorY={0.5} />
          ))}
        </box>
        <picture
          var="imgBurst"
          skin="ui/rise/risenBurst.webp"
          width={220}
          height={220}
          anchorX={0.5}
          anchorY={0.5}
          alpha={0}
        />
        <picture var="imgStar" skin="ui/rise/risenStar.webp" width={300} height={300} alpha={0} />
      </box>
      <box var="boxStar" x={95} y={600} width={560} height={84}>
        {facts}
      </box>
      <box var="boxAttr" x={95} y={690} width={560} height={170}>
        <list var="listAttr" cell={attr} rows={4} gapY={2} x={0} y={0} width={560} height={168} />
      </box>
      <box var="boxSkill" x={95} y={876} width={560} height={110}>
        <box var="skillPos" x={55} y={0} width={450} height={100}>
          {[0, 1, 2, 3].map((index) => (
            <Skill index={index} />
          ))}
        </box>
      </box>
      <label
        left={0}
        right={0}
        top={1030}
        ground="ink"
        size="second"
        tone="soft"
        textAlign="center"
        text="点击任意处继续"
      />
    </box>
  </Overlay>
);
