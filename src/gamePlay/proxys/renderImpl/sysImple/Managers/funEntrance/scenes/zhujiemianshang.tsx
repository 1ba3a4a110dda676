import { CoinIcon, CountComp } from '#classes';
import { Overlay, RedDot } from '#kit';

const purses = { energy: 17, gold: 1, jade: 2 } as const;

/** The band above the city: who plays, and what they own. */
export default (
  <Overlay zOrder={1} ground="ink">
    <picture skin="shade-top" left={0} right={0} top={0} height={116} />
    <box var="boxHead" x={8} y={6} width={120} height={120} hitArea={[0, 0, 120, 120]}>
      <picture var="imgHead" skin="icon/hero_9001.png" x={12} y={12} width={96} height={96} />
      <picture var="imgBorder" skin="avatar-frame" x={0} y={0} width={120} height={120} />
    </box>
    <label var="labName" x={134} y={12} width={168} height={40} size="name" bold outline="dark" />
    <hBox var="boxPower" x={134} y={66} height={30} space={8} mouseEnabled hitArea={[0, -6, 170, 72]}>
      <label var="labLevel" size="second" tone="gilt" bold outline="dark" height={30} />
      <label size="second" outline="dark" height={30} text="战力" />
      <label var="labPower" size="second" bold outline="dark" height={30} />
    </hBox>
    {Object.entries(purses).map(([coin, id], i) => (
      <CountComp
        var={coin === 'gold' ? 'boxGold' : undefined}
        name={coin}
        id={id}
        x={306 + i * 148}
        y={14}
        width={142}
        height={48}
        hitArea={[0, -12, 142, 72]}
      >
        <picture skin="pill" left={0} right={0} top={0} bottom={0} />
        <picture name="icon" skin={`coin-${coin as keyof typeof purses}`} x={4} y={4} width={40} height={40}>
          {/* Gold leads to more of it. */}
          <CoinIcon _tip={coin !== 'gold'} />
        </picture>
        <label name="count" left={48} right={8} centerY={0} size="second" bold />
        {coin === 'gold' && <RedDot var="imgTipGold" />}
      </CountComp>
    ))}
    <box var="statToggle" left={134} top={0} width={160} height={72} hitArea={[0, 0, 160, 72]} />
  </Overlay>
);
