import { Actions, Button, Dialog, ItemBox } from '#kit';

const Change = ({ title, from, to, y }: { title: string; from: string; to: string; y: number }) => (
  <box x={0} y={y} width={470} height={40}>
    <label x={10} centerY={0} width={70} tone="soft" text={title} />
    <label var={from} x={80} centerY={0} width={130} bold textAlign="center" />
    <picture skin="arrow-up" x={228} y={4} width={32} height={32} rotation={90} anchorX={0.5} anchorY={0.5} />
    <label var={to} x={280} centerY={0} width={150} size="name" bold tone="gain" textAlign="center" />
  </box>
);

/** What the resonance has lent. */
export default (
  <Dialog title="共鸣成功">
    <box width={470} height={250}>
      <ItemBox var="cardNow" side={130} centerX={0} />
      <Change title="等级" from="labLev0" to="labLev1" y={150} />
      <Change title="星级" from="labStar0" to="labStar1" y={200} />
    </box>
    <Actions>
      <Button var="btnDone" label="好" />
    </Actions>
  </Dialog>
);
