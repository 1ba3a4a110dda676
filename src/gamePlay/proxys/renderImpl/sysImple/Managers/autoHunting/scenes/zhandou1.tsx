import { ModelBox } from '#classes';
import { Button, Caption, Overlay, RedDot, whole } from '#kit';
import { fieldLayers, Sides } from '#scenes/_fighter';

interface Summon {
  name: string;
  label: string;
  /** On the picture, or above it when it is a sentence. */
  mark: string;
  isSentence?: boolean;
  dot: string;
  top: number;
}

const onPicture = { y: 28, width: 80, height: 28, textAlign: 'center' } as const;
const above = { x: 11, y: 10, width: 148, height: 62, size: 'note', wrap: true } as const;

const Summon = ({ name, label, mark, isSentence, dot, top }: Summon) => (
  <Button
    var={name}
    skin="entry-welfare"
    left={14}
    top={top}
    width={80}
    height={80}
    hitArea={[-14, 0, isSentence ? 274 : 108, 96]}
  >
    <box {...whole} mouseThrough>
      <Caption x={-14} y={66} width={108} height={30} text={label} />
      {isSentence ? (
        <picture skin="card-dark" x={92} y={0} width={168} height={82}>
          <label var={mark} ground="ink" {...above} />
        </picture>
      ) : (
        <label var={mark} bold ground="ink" outline="dark" {...onPicture} />
      )}
    </box>
    <RedDot var={dot} />
  </Button>
);

/** The feet of the front, the rear, the middle and the one behind them: the boss looks on above their heads. */
const places = { 2: [294, 880], 0: [236, 726], 1: [92, 816], 5: [176, 984] } as const;

/** Heroes fight monsters for as long as the player likes to look. */
export default (
  <Overlay decoration="地栏" ground="ink">
    {fieldLayers()}
    {/* Whoever waits at the end of the stage is in sight from the first fight on. */}
    <box var="boxBossPlace" left={0} right={0} centerY={0} height={1334} mouseThrough>
      <box var="boxBoss" x={390} y={488} width={1} height={1}>
        <ModelBox flip />
      </box>
      <picture skin="ui/hunt/huntVeil.webp" x={190} y={332} width={400} height={240} alpha={0.9} />
      <picture skin="sign" x={266} y={536} width={248} height={44}>
        <label var="labBoss" {...whole} size="second" bold textAlign="center" />
      </picture>
    </box>
    <box var="boxAniRoot" {...whole} mouseThrough>
      <box var="boxLowEffLayer" {...whole} mouseThrough />
      <Sides places={places} />
      <box var="boxHighEffLayer" {...whole} mouseThrough />
      <box var="boxWordLayer" {...whole} mouseThrough />
    </box>
    <Summon name="btnFree" label="免费十鸣" mark="labFree" isSentence dot="imgTipFree" top={332} />
    <Summon name="btnFree1" label="百鸣礼" mark="labFree1" dot="imgTipFree1" top={332} />
  </Overlay>
);
