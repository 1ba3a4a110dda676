import { ModelBox } from '#classes';
import { Caption, place } from '#kit';

/** Somebody on the field of knives; it stands on its middle. */
export default (
  <box width={1} height={1} mouseEnabled={false}>
    <picture skin="shadow" {...place(-44, 14, 88, 34)} />
    <picture var="imgItem" {...place(-46, -56, 92, 92)} />
    <box var="boxChara" {...place(0, 34, 1, 1)}>
      <box var="boxModel" {...place(0, 0, 1, 1)}>
        <ModelBox />
      </box>
    </box>
    <box var="boxKnifeFullEff" {...place(0, 0, 1, 1)} />
    <box var="boxKnife" {...place(0, 0, 1, 1)} />
    <box var="boxHitEff" {...place(0, 0, 1, 1)} />
    <Caption var="knifeNum" {...place(-60, 46, 120, 28)} size="second" />
    <progressBar var="barOwn" skin="hp" {...place(-42, 38, 84, 10)} value={1} />
    <progressBar var="barFoe" skin="hp-foe" {...place(-42, 38, 84, 10)} value={1} />
  </box>
);
