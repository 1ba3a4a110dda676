/*
 * Lays out the page on which one hero turns into another: the hero that gives stands on the left,
 * the target on the right, with material and price between them and the list to choose from below.
 * Each side holds two layers in the same place, `NoHero` with a plus sign and a hidden `About`
 * with a hidden card, so the page starts out empty and code has to swap them when a hero is
 * chosen. The label for a free transfer lies where the price is and starts hidden, so just one of
 * the two should show at a time.
 */
import { EffBox, RoleBox, ViewSwitcher } from '#classes';
import { Button, CampTabs, Cost, FullList, Help, Page, Row, SubTabs, whole } from '#kit';
import { HeroCard } from '#scenes/_heroCard';
import { Stars } from '#scenes/_stars';
import starMaterial from '#scenes/starMaterial';
import type { Skin } from '#skins';
import { palaceHero } from './_palaceHero';

/** What stands where no hero is chosen yet. */
const NoHero = ({ name, words }: { name: string; words: string }) => (
  <box var={name} {...whole} mouseThrough>
    <picture skin="btn-plus" centerX={0} y={120} width={64} height={64} />
    <label var={words} x={10} y={210} width={230} height={34} tone="soft" textAlign="center" />
  </box>
);

/**
 * Both sides use the same layout, so these two props are what keeps their parts apart.
 */
interface AboutProps {
  /**
   * Becomes the last character of the names of the parts: side 0 gives `listStar0`, `imgType0` and
   * `labLev0`, and side 1 the same with a 1. Two blocks with the same side would share their
   * names.
   */
  side: 0 | 1;
  /**
   * The name of the whole block, by which it is shown or hidden; it starts hidden.
   */
  name: string;
}

/** Stars, camp and level of a hero; its figure stands beside them, below the picture. */
const About = ({ name, side }: AboutProps) => (
  <box var={name} {...whole} mouseThrough visible={false}>
    <box name="model" x={58} y={364} width={1} height={1} scaleX={0.5} scaleY={0.5}>
      <RoleBox />
    </box>
    <Stars var={`listStar${side}`} x={104} y={282} scaleX={0.6} scaleY={0.6} />
    <box var={`imgType${side}`} x={110} y={322} width={34} height={34}>
      <ViewSwitcher />
      {['0', '1', '2', '3', '4', '5', '6'].map((camp) => (
        <picture name={`${camp}|${camp}_1`} skin={`camp-${camp}` as Skin} width={34} height={34} />
      ))}
      <label name="sp" width={34} height={34} bold text="SP" />
    </box>
    <label var={`labLev${side}`} x={152} y={322} width={90} height={34} bold />
  </box>
);

/** A hero turns into another one of the same star. */
export default (
  <Page gap={10}>
    <Row height={72} justify="between">
      <SubTabs var="tabType" items={['普通转移', '超级转移']} />
      <Help free var="btnTip" right={0} top={0} />
    </Row>
    <box height={380}>
      <picture skin="card-dark" x={0} y={0} width={250} height={380} ground="ink">
        <NoHero name="imgOpenCard" words="labName0" />
        <HeroCard name="boxCardleft" height={246} x={37} y={10} visible={false} />
        <box var="boxEff1" x={58} y={358} width={1} height={1} scaleX={0.6} scaleY={0.6} visible={false}>
          <EffBox _effID="1338" />
        </box>
        <About side={0} name="boxLeft" />
        <box var="btnBag" {...whole} mouseEnabled />
      </picture>
      <picture skin="arrow-up" x={317} y={24} width={44} height={44} rotation={90} anchorX={0.5} anchorY={0.5} />
      <view var="boxMat" of={starMaterial} x={275} y={90} />
      <Cost var="boxCost" x={264} y={262} />
      <label
        var="labFree"
        x={254}
        y={262}
        width={170}
        height={40}
        bold
        tone="gain"
        textAlign="center"
        text="免费"
        visible={false}
      />
      <picture var="boxCard1" skin="card-dark" x={428} y={0} width={250} height={380} ground="ink" mouseEnabled>
        <NoHero name="tip1" words="labName1" />
        <HeroCard name="boxCardright" height={246} x={37} y={10} visible={false} />
        <About side={1} name="boxTar" />
      </picture>
      <box var="boxEff2" x={553} y={290} width={1} height={1} scaleX={1.5} scaleY={1.5} visible={false} />
    </box>
    <Row justify="center" height={80}>
      <Button var="btnTrans" label="转移" />
    </Row>
    <CampTabs var="tabBelong" />
    <FullList var="listBag" cell={palaceHero} columns={5} selectEnabled empty="这一族没有可以转移的英雄" />
  </Page>
);
