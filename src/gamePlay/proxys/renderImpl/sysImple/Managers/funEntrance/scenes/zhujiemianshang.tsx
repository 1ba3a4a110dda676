import { CoinIcon, CountComp } from '#classes';
import { Overlay } from '#kit';

const purses = { energy: 17, gold: 1, jade: 2 } as const;

/** The band above the city: who plays, and what they own. */
export default (
  <Overlay zOrder={1} ground="ink">
    <picture skin="shade-top" left={0} right={0} top={0} height={170} />
    <picture var="imgHead" skin="icon/hero_9001.png" x={20} y={18} width={96} height={96} />
    <picture skin="avatar-frame" x={8} y={6} width={120} height={120} />
    <label var="labName" x={134} y={16} width={164} size="name" bold outline="dark" />
    <label var="labPower" x={134} y={54} width={164} size="second" tone="notice" bold outline="dark" />
    {Object.entries(purses).map(([coin, id], i) => (
      <CountComp name={coin} id={id} x={306 + i * 148} y={14} width={142} height={48}>
        <picture skin="pill" left={0} right={0} top={0} bottom={0} />
        <picture name="icon" skin={`coin-${coin as keyof typeof purses}`} x={4} y={4} width={40} height={40}>
          <CoinIcon />
        </picture>
        <label name="count" left={48} right={8} centerY={0} size="second" bold />
      </CountComp>
    ))}
    <box var="statToggle" left={0} top={0} width={72} height={72} hitArea={[0, 0, 72, 72]} />
  </Overlay>
);
