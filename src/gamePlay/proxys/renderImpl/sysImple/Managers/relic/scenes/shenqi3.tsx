import { Button, place } from '#kit';
import { StepCosts } from './_step';

/** A step of a relic's art: what it does now, and then. */
export default (
  <box width={678} height={320} mouseThrough>
    <picture skin="card" {...place(0, 0, 330, 150)}>
      <label var="labNow" {...place(18, 10, 290, 30)} bold tone="soft" />
      <richText var="htmlNow" {...place(18, 44, 294, 100)} size="second" wrap />
    </picture>
    <picture skin="card-parchment" {...place(348, 0, 330, 150)}>
      <label var="labNext" {...place(18, 10, 290, 30)} bold tone="gain" />
      <richText var="htmlNext" {...place(18, 44, 294, 100)} size="second" wrap />
    </picture>
    <StepCosts x={0} y={162} />
    <label var="labNeeds" {...place(0, 236, 216, 36)} size="second" tone="lack" textAlign="center" />
    <Button var="btnStep" label="提升" x={229} y={212} />
  </box>
);
