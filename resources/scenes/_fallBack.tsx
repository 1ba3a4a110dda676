import { ViewSwitcher } from '#classes';
import { Button, whole } from '#kit';
import { HeroCard } from '#scenes/_heroCard';
import { Stars } from '#scenes/_stars';
import type { Skin } from '#skins';

const arrow = { skin: 'arrow-up', width: 44, height: 44, rotation: 90, anchorX: 0.5, anchorY: 0.5 } as const;

/** A hero, and how it is after going back: `showFallBack` fills it. */
export const FallBack = ({ height = 430 }: { height?: number }) => (
  <box height={height} ground="ink">
    <picture skin="card-dark" {...whole} />
    <label
      var="imgNil"
      {...whole}
      size="name"
      tone="soft"
      textAlign="center"
      mouseEnabled
      text="点此选择要还原的英雄"
    />
    <HeroCard name="boxHero" height={height - 36} x={18} y={18} mouseEnabled visible={false} />
    <box var="boxTar" x={320} y={18} width={340} height={height - 36} visible={false}>
      <box var="imgType" x={0} y={14} width={40} height={40}>
        <ViewSwitcher />
        {['0', '1', '2', '3', '4', '5', '6'].map((camp) => (
          <picture name={`${camp}|${camp}_1`} skin={`camp-${camp}` as Skin} width={40} height={40} />
        ))}
      </box>
      <Button var="btnChange" kind="mist" small label="更换" right={0} top={6} />
      <Stars var="listStar0" x={0} y={98} width={340} />
      <picture {...arrow} x={170} y={164} width={34} height={34} rotation={180} />
      <Stars var="listStar1" x={0} y={192} width={340} />
      <label var="labLev" x={0} y={262} width={120} height={50} size="head" bold textAlign="right" />
      <picture {...arrow} x={170} y={287} />
      <label var="labRecLvl" x={220} y={262} width={120} height={50} size="head" bold tone="notice" />
      <label x={0} y={330} width={340} tone="soft" size="second" textAlign="center" text="装备留下，养成材料返还" />
    </box>
  </box>
);
