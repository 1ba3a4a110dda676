import { HomeLandPetEggOutputBox, ViewSwitcher } from '#classes';
import { whole } from '#kit';

/** By quality, with the colour of their names. */
export const eggs = [
  { look: '6611-15', name: '石头蛋', colour: '#EDEEF0' },
  { look: '6611-27', name: '苇窝蛋', colour: '#5FD08A' },
  { look: '6611-17', name: '青壳蛋', colour: '#6FB6F5' },
  { look: '6611-2', name: '暖手蛋', colour: '#C79BF5' },
  { look: '6611-10', name: '会响的蛋', colour: '#FFB04A' },
  { look: '6611-43', name: '赤纹蛋', colour: '#FF7A6E' },
] as const;

/** How often an egg of a quality comes. */
export const eggChance = (
  <HomeLandPetEggOutputBox width={508} height={44} ground="ink">
    <box name="boxQualityDi" x={0} y={0} width={44} height={44}>
      <ViewSwitcher />
      {eggs.map(({ look }, quality) => (
        <picture name={`${quality}`} skin={`icon/egg_${look}.png`} {...whole} />
      ))}
    </box>
    <box name="boxEggName" x={54} y={7} width={130} height={30}>
      <ViewSwitcher />
      {eggs.map(({ colour, name }, quality) => (
        <label name={`${quality}`} {...whole} color={colour} text={name} />
      ))}
    </box>
    <label name="realRate" x={190} y={7} width={110} height={30} bold textAlign="right" />
    <label name="emo1" x={306} y={9} width={20} height={26} size="second" tone="soft" text="（" />
    <label name="baseRate" x={322} y={9} width={70} height={26} size="second" tone="soft" textAlign="right" />
    <label name="gap" x={394} y={9} width={16} height={26} size="second" tone="gain" text="+" />
    <label name="gapRate" x={410} y={9} width={66} height={26} size="second" tone="gain" />
    <label name="emo2" x={478} y={9} width={20} height={26} size="second" tone="soft" text="）" />
  </HomeLandPetEggOutputBox>
);
