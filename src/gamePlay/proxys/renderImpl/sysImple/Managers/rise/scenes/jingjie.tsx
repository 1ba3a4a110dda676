/*
 * Sets the stage for the new realm, layer by layer: sky, hero, shell, shards, mist and words. The
 * shell's halves are one picture, mirrored for the left, and their x is where they rest once open;
 * the panel starts them closer together and reads these values back afterwards. The hero's box is
 * a mere point at its feet, with the picture reaching up from it. The realm and the seal have no
 * height here, because the panel sets it from the length of their texts.
 */
import { EditorImg } from '#classes';
import { Overlay, whole } from '#kit';

/**
 * The panel spreads however many there are evenly around the circle, so 14 fly about 26 degrees
 * apart. All start at the one point of their box, and their anchors in the middle let them turn on
 * the spot.
 */
const SHARDS = 14;

/** A hero steps out of its old shell into a new realm. */
export default (
  <Overlay decoration="无" ground="ink" mouseThrough={false} mouseEnabled>
    <label {...whole} bgColor="#10303C" />
    <picture skin="ui/rise/realmSky.webp" centerX={0} centerY={0} width={810} height={1755} />
    <box left={0} right={0} centerY={0} height={1334} mouseThrough>
      <box x={375} y={900} width={1} height={1}>
        <box var="boxHero" x={0} y={0} width={1} height={1}>
          <EditorImg var="imgHero" x={-270} y={-756} width={540} height={756} />
        </box>
      </box>
      <box var="boxShell" x={0} y={0} width={750} height={1334} mouseThrough>
        <picture var="imgRight" skin="ui/rise/realmShell.webp" x={505} y={110} width={297} height={814} />
        <picture var="imgLeft" skin="ui/rise/realmShell.webp" x={245} y={110} width={297} height={814} scaleX={-1} />
      </box>
      <box var="boxShards" x={375} y={520} width={1} height={1} mouseThrough>
        {Array.from({ length: SHARDS }, () => (
          <picture skin="ui/rise/realmShard.webp" width={44} height={44} anchorX={0.5} anchorY={0.5} />
        ))}
      </box>
      <picture skin="ui/rise/realmMist.webp" x={0} y={800} width={750} height={300} />
      <label left={0} right={0} y={1096} height={600} bgColor="#10303C" />
      <box var="boxWords" x={0} y={0} width={750} height={1334} mouseThrough>
        <label
          var="labRealm"
          x={22}
          y={60}
          width={140}
          size="logo"
          brush
          tone="title"
          outline="red"
          textAlign="center"
          wrap
        />
        <label
          var="labHero"
          x={64}
          width={56}
          rotation={-4}
          bgColor="#CF4343"
          color="#FFF5E4"
          size="title"
          brush
          outline="red"
          textAlign="center"
          wrap
        />
        <label
          left={0}
          right={0}
          y={1000}
          height={36}
          size="name"
          bold
          textAlign="center"
          text="旧壳留给风，路从云上走。"
        />
        <label var="labCap" left={0} right={0} y={1048} height={34} textAlign="center" />
        <label
          left={0}
          right={0}
          y={1140}
          height={30}
          size="second"
          tone="soft"
          textAlign="center"
          text="点击任意处继续"
        />
      </box>
    </box>
  </Overlay>
);
