import { Button, Overlay, RedDot, whole } from '#kit';
import { fieldLayers, Sides } from '#scenes/_fighter';

interface Summon {
  name: string;
  label: string;
  /** On the picture, or beside it when it is a sentence. */
  mark: string;
  isSentence?: boolean;
  dot: string;
  top: number;
}

const onPicture = { y: 28, width: 80, height: 28, textAlign: 'center' } as const;
const beside = { x: 16, y: 15, width: 128, height: 78, size: 'note', wrap: true } as const;

const Summon = ({ name, label, mark, isSentence, dot, top }: Summon) => (
  <Button var={name} skin="entry-welfare" left={14} top={top} width={80} height={80}>
    <box {...whole} mouseThrough>
      <label x={-14} y={66} width={108} height={30} bold outline="dark" textAlign="center" text={label} />
      {isSentence ? (
        <picture skin="card-dark" x={84} y={-13} width={160} height={106}>
          <label var={mark} ground="ink" {...beside} />
        </picture>
      ) : (
        <label var={mark} bold ground="ink" outline="dark" {...onPicture} />
      )}
    </box>
    <RedDot var={dot} />
  </Button>
);

/** Heroes fight monsters for as long as the player likes to look. */
export default (
  <Overlay decoration="地栏" ground="ink">
    {fieldLayers()}
    <box var="boxAniRoot" {...whole} mouseThrough>
      <box var="boxLowEffLayer" {...whole} mouseThrough />
      <Sides positions={[2, 0, 1, 5]} />
      <box var="boxHighEffLayer" {...whole} mouseThrough />
      <box var="boxWordLayer" {...whole} mouseThrough />
    </box>
    <Summon name="btnFree" label="免费召唤" mark="labFree" isSentence dot="imgTipFree" top={542} />
    <Summon name="btnFree1" label="七日召唤" mark="labFree1" dot="imgTipFree1" top={542} />
  </Overlay>
);
