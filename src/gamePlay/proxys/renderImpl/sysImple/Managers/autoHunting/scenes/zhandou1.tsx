import { Button, Overlay, RedDot } from '#kit';
import { fieldLayers, Sides } from '#scenes/_fighter';

const whole = { left: 0, right: 0, top: 0, bottom: 0 };

const Summon = ({ name, label, dot, top }: { name: string; label: string; dot: string; top: number }) => (
  <Button var={name} skin="entry-welfare" left={14} top={top} width={80} height={80}>
    <label x={-20} y={66} width={120} height={30} bold outline="dark" textAlign="center" text={label} />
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
    <Summon name="btnFree" label="免费召唤" dot="imgTipFree" top={542} />
    <Summon name="btnFree1" label="七日召唤" dot="imgTipFree1" top={658} />
  </Overlay>
);
