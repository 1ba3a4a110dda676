import { HomeLandPetEggRateBox, ViewSwitcher } from '#classes';
import { PlacedDialog, whole } from '#kit';
import { drawnPrize } from '#scenes/_drawnPrize';
import { eggs } from './_eggs';

const egg = (
  <HomeLandPetEggRateBox width={540} height={280}>
    <picture skin="card" {...whole} />
    <box name="boxName" x={20} y={12} width={300} height={44}>
      <ViewSwitcher />
      {eggs.map(({ look, name }, quality) => (
        <box name={`${quality}`} {...whole}>
          <picture skin={`icon/egg_${look}.png`} x={0} y={0} width={44} height={44} />
          <label x={54} y={6} width={220} height={34} size="name" bold text={name} />
        </box>
      ))}
    </box>
    <list name="listRwd" cell={drawnPrize} columns={4} x={12} y={64} width={520} height={338} gapX={8} gapY={10} />
  </HomeLandPetEggRateBox>
);

/** What may be in each egg. */
export default (
  <PlacedDialog width={680} height={1080} title="抽奖概率">
    <list var="listRwd" cell={egg} x={70} y={96} width={540} height={900} gapY={14} scroll="vertical" />
  </PlacedDialog>
);
