import { Button, Cost } from '#kit';

/** The price and the button that changes them; until both pedestals are taken, one that leads on to what is missing. */
export const change = (label: string, choose: string) => (
  <box var="boxTrans" left={0} right={0} top={0} bottom={0} mouseThrough>
    <Cost var="boxCost" x={269} y={4} />
    <Button var="btnTrans" x={194} y={56} width={290} label={label} />
    <Button var="btnBag" x={194} y={56} width={290} label={choose} />
  </box>
);
