import { ViewSwitcher } from '#classes';
import { Button, Caption, whole } from '#kit';
import { HeroCard } from '#scenes/_heroCard';
import { Stars } from '#scenes/_stars';
import type { Skin } from '#skins';

/** A hero, and how it is after going back: `showFallBack` fills it. With `grow` it has room around it. */
export const FallBack = ({ grow, height = 430 }: { grow?: boolean; height?: number }) => {
  const high = height - 36;
  const from = 38 + Math.round((high * 5) / 7);
  const wide = 660 - from;
  const moment = (words: string, y: number, stars: string, level: string) => [
    <label bgColor="#101425" alpha={0.5} x={0} y={y} width={wide} height={104} text="" />,
    <label x={16} y={y + 10} width={110} height={32} tone="soft" text={words} />,
    <label
      var={level}
      x={wide - 146}
      y={y + 8}
      width={130}
      height={36}
      size="name"
      bold
      tone="notice"
      textAlign="right"
    />,
    <Stars var={stars} x={(wide - 230) / 2} y={y + 56} />,
  ];
  return (
    <box {...(grow ? { grow } : { height })} ground="ink">
      <picture skin="card-dark" {...whole} />
      <box var="imgNil" {...whole} mouseEnabled>
        <picture
          skin="ui/summon/uncalledHeroes.webp"
          centerX={0}
          centerY={-10}
          width={Math.round((high * 372) / 521)}
          height={high}
        />
        <picture skin="btn-plus" centerX={0} centerY={50} width={72} height={72} />
        <Caption left={0} right={0} centerY={116} height={36} size="name" text="选一位要还原的英雄" />
      </box>
      <HeroCard name="boxHero" height={high} x={18} centerY={0} mouseEnabled visible={false} />
      <box var="boxTar" x={from} centerY={0} width={wide} height={high} visible={false}>
        <box var="imgType" x={0} y={14} width={40} height={40}>
          <ViewSwitcher />
          {['0', '1', '2', '3', '4', '5', '6'].map((camp) => (
            <picture name={`${camp}|${camp}_1`} skin={`camp-${camp}` as Skin} width={40} height={40} />
          ))}
        </box>
        <Button var="btnChange" kind="mist" small label="更换" right={0} top={6} />
        {moment('现在', 92, 'listStar0', 'labLev')}
        <picture
          skin="arrow-up"
          x={wide / 2}
          y={202}
          width={36}
          height={36}
          rotation={180}
          anchorX={0.5}
          anchorY={0.5}
        />
        {moment('还原后', 240, 'listStar1', 'labRecLvl')}
        <label x={0} y={356} width={wide} tone="soft" size="second" textAlign="center" text="装备留下，养成材料返还" />
      </box>
    </box>
  );
};
