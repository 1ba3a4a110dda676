import { ModelBox, TideGift } from '#classes';
import { Button, EventPlace, Foot, ItemBox, place, UprightName, whole } from '#kit';

/** On a leaf; the next one is nearest. Their middles, where they float, and how wide they are. */
const SPOTS = [
  [292, 640, 136],
  [520, 558, 104],
  [330, 486, 82],
  [474, 440, 78],
] as const;

const gift = (name: string, x: number, y: number, wide: number, far: boolean) => (
  <TideGift
    var={name}
    {...place(x - wide * 0.68, y - wide, wide * 1.36, wide * 1.24)}
    mouseEnabled={!far}
    mouseThrough={far}
  >
    <picture skin="ui/tide/hoursLeaf.png" {...place(0, wide * 0.8, wide * 1.36, wide * 0.42)} />
    <picture name="imgBag" {...place(wide * 0.18, wide * 0.02, wide, wide * 1.07)} />
    <ItemBox name="imgIcon" side={wide * 0.36} {...place(wide * 0.5, wide * 0.5, wide * 0.36, wide * 0.36)} />
    {far && (
      <label
        name="labTime"
        {...place(wide * 1.24, wide * 0.5, 90, 30)}
        size="second"
        bold
        ground="ink"
        outline="dark"
      />
    )}
  </TideGift>
);

const taken = (
  <box width={52} height={60}>
    <picture skin="ui/tide/hoursPouchEmpty.png" width={56} height={60} />
  </box>
);

/** The tide brings gifts to whoever stays. */
export default (
  <EventPlace
    within="welfare"
    art="ui/tide/hoursTide.webp"
    from={0}
    high={1334}
    sheet={1130}
    low
    floor="#0E1A38"
    living={
      <Foot>
        {SPOTS.map(([x, y, wide], i) => gift(`far${i}`, x, y, wide, true)).reverse()}
        <picture var="glow" skin="ui/tide/hoursGlow.webp" {...place(246, 556, 560, 560)} anchorX={0.5} anchorY={0.5} />
        <picture skin="ui/tide/hoursJetty.png" {...place(0, 800, 420, 330)} />
        <list var="listTaken" {...place(8, 872, 330, 60)} columns={7} rows={1} gapX={-6} cell={taken} />
        <box {...place(300, 900, 1, 1)}>
          <ModelBox modelID="2003" />
        </box>
        {gift('near', 548, 960, 232, false)}
        <picture var="signNext" skin="sign" {...place(392, 636, 250, 48)}>
          <label var="labNext" {...whole} size="second" bold textAlign="center" />
        </picture>
      </Foot>
    }
    title={<UprightName {...place(28, 110, 76, 170)} text="潮信" />}
    words={
      <label
        {...place(112, 118, 240, 60)}
        size="body"
        bold
        outline="dark"
        wrap
        text="坐久一点，潮水会把东西送到脚边。"
      />
    }
    untimed
  >
    <label var="labOnline" {...place(112, 300, 260, 32)} size="body" bold ground="ink" tone="notice" outline="dark" />
    <Foot>
      <ItemBox var="imgGift" side={112} x={40} y={1166} />
      <label var="labGift" {...place(172, 1182, 240, 34)} size="name" bold />
      <label var="labState" {...place(172, 1222, 240, 30)} size="second" tone="soft" />
      <Button var="btnGet" kind="gold" {...place(420, 1184, 290, 80)} label="收下">
        <picture free skin="red-dot" right={-6} top={-6} />
      </Button>
    </Foot>
  </EventPlace>
);
