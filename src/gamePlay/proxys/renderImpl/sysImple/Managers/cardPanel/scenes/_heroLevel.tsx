/*
 * Lays out the page that shows a hero's level, experience, attributes and skills, with the buttons
 * that raise them. The small components build field names from their props, and panel code finds
 * the parts by those names, so renaming a prop's value renames a field. The bottom area is 124
 * high and holds three boxes at the same place: boxLevUp starts visible, while boxQua and boxTop
 * start hidden. Whoever shows one of them has to hide the other two, or their buttons lie on top
 * of each other.
 */
import { EditorImg, SkillGrid } from '#classes';
import { Button, Card, CornerNumber, Cost, Grid, Progress, Row } from '#kit';

/**
 * `value` isn't an amount but the ending of three field names: "Attack" gives labAttack, upAttack
 * and labAttackUp. The gain's label starts at 28, right of the 22 wide arrow, and ends at 28 + 82
 * = 110, the width of its box.
 */
const Attribute = ({ label, value }: { label: string; value: string }) => (
  <Row gap={8}>
    <label width={56} tone="soft" text={label} />
    <label var={`lab${value}`} grow bold />
    <box var={`up${value}`} width={110} height={30}>
      <picture skin="arrow-up" x={0} y={4} width={22} height={22} />
      <label var={`lab${value}Up`} x={28} y={0} width={82} height={30} size="second" bold tone="gain" />
    </box>
  </Row>
);

/** The lock keeps its colour above what is grey. */
const Lock = ({ name }: { name: string }) => (
  <picture var={name} skin="lock" x={12} y={-6} width={44} height={44} visible={false} />
);

/**
 * The index makes the outer names unique, so 0 gives skill0, boxSkill0 and lockSkill0, while icon
 * and name repeat in each grid and have to be looked up inside it. The lock is a sibling of the
 * grid and comes after it, so it is drawn on top and an effect on the grid doesn't reach it.
 */
const Skill = ({ index }: { index: number }) => (
  <box name={`skill${index}`} width={140} height={132}>
    <SkillGrid var={`boxSkill${index}`} x={0} y={0} width={140} height={132}>
      <picture skin="cell-purple" x={22} y={0} width={96} height={96} />
      <picture name="icon" x={30} y={8} width={80} height={80} mouseEnabled />
      <label name="name" x={-14} width={168} y={100} height={30} size="second" textAlign="center" />
    </SkillGrid>
    <Lock name={`lockSkill${index}`} />
  </box>
);

/** The fourth: it grows with the stars. */
const Talent = () => (
  <box var="talentSkill" width={140} height={132} mouseEnabled>
    <box var="boxTalent" x={22} y={0} width={96} height={96}>
      <picture skin="cell-orange" x={0} y={0} width={96} height={96} />
      <EditorImg var="imgTalentSkill" x={8} y={8} width={80} height={80} />
      <CornerNumber var="labTanlentSkillLev" />
    </box>
    <label var="labTalent" x={-14} width={168} y={100} height={30} size="second" textAlign="center" />
    <Lock name="lock" />
  </box>
);

/** An amount beside its picture. */
const Price = ({ name, icon }: { name: string; icon: 'exp' | 'gold' }) => (
  <hBox space={4} height={36}>
    <picture skin={`coin-${icon}`} width={34} height={34} />
    <label var={name} size="second" bold height={34} />
  </hBox>
);

interface RaiseProps {
  box: string;
  name: string;
  label: string;
  kind?: 'gold';
  /**
   * Handed to the button as its hint; the many-levels button passes imgTipUp, the single-level one
   * none.
   */
  dot?: string;
  repeats?: boolean;
  /** The fields of both costs. */
  costs: readonly [string, string];
}

/**
 * The order of `costs` matters: the first field stands beside the exp picture, the second beside
 * the gold one. Both are plain strings, so a swapped pair compiles and shows amounts at the wrong
 * pictures.
 */
const Raise = ({ box, name, label, kind, dot, repeats, costs: [exp, gold] }: RaiseProps) => (
  <box var={box} width={290} height={124}>
    <hBox centerX={0} y={0} space={18} height={36}>
      <Price name={exp} icon="exp" />
      <Price name={gold} icon="gold" />
    </hBox>
    <Button var={name} label={label} kind={kind} hint={dot} repeats={repeats} x={0} y={44} width={290} />
  </box>
);

/** What the hero can do, and what makes it stronger. */
export const HeroLevel = () => (
  <box var="boxLevel" flow="column" gap={14} height={452}>
    <Card gap={12}>
      <Row gap={20}>
        <hBox width={150} height={32} space={6}>
          <label tone="soft" text="等级" />
          <label var="labLevel" size="name" bold />
          <label var="labMaxLevel" tone="soft" />
        </hBox>
        <Progress var="barExp" text="labExp" grow />
      </Row>
      <Grid columns={2} gap={12}>
        <Attribute label="攻击" value="Attack" />
        <Attribute label="气血" value="Life" />
        <Attribute label="防御" value="Defence" />
        <Attribute label="速度" value="Speed" />
      </Grid>
    </Card>
    <Row var="boxSkills" justify="between">
      {[0, 1, 2].map((index) => (
        <Skill index={index} />
      ))}
      <Talent />
    </Row>
    <box height={124}>
      <box var="boxLevUp" x={0} y={0} width={678} height={124}>
        <Row live centerX={0} y={0} gap={38} height={124}>
          <Raise box="boxLevOne" name="btnLevOne" label="升一级" repeats costs={['boxCost1', 'boxCost2']} />
          <Raise
            box="boxLevMany"
            name="btnLevUp"
            label="升级"
            kind="gold"
            dot="imgTipUp"
            costs={['labSum1', 'labSum2']}
          />
        </Row>
      </box>
      <box var="boxQua" left={0} right={0} y={0} height={124} visible={false}>
        <Row live centerX={0} y={-2} gap={18}>
          {[0, 1].map((i) => (
            <Cost named var={`costQua${i}`} width={140} />
          ))}
        </Row>
        <Button var="btnQua" label="进阶" centerX={0} y={44} width={290} hint="imgTipQua" />
      </box>
      <box var="boxTop" left={0} right={0} y={0} height={124} visible={false}>
        <label var="labTop" left={0} right={0} y={0} height={36} tone="soft" textAlign="center" />
        <Button var="btnToStar" kind="mist" label="去升星" centerX={0} y={44} width={290} />
      </box>
    </box>
  </box>
);
