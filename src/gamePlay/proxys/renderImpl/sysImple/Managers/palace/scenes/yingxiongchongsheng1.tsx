import { Button, CampTabs, FullList, Page, Row, whole } from '#kit';
import { HeroCard } from '#scenes/_heroCard';
import { Stars } from '#scenes/_stars';
import { palaceHero } from './_palaceHero';

/** A hero that begins anew: its level goes, what it cost comes back. */
export default (
  <Page gap={14}>
    <CampTabs var="tabBelong" />
    <box height={400} ground="ink">
      <picture skin="card-dark" {...whole} />
      <label var="imgNil" {...whole} size="name" tone="soft" textAlign="center" text="从下方选择要重生的英雄" />
      <HeroCard name="boxHero" height={364} x={18} y={18} visible={false} />
      <box var="boxTar" x={300} y={18} width={360} height={364} visible={false}>
        <Stars var="listStar" x={30} y={30} width={300} />
        <box var="boxLev" x={0} y={110} width={360} height={120}>
          <label x={0} width={360} tone="soft" textAlign="center" text="等级" />
          <label var="labLev" x={0} y={44} width={140} height={64} size="big" bold textAlign="right" />
          <picture skin="arrow-up" x={162} y={56} width={44} height={44} rotation={90} anchorX={0.5} anchorY={0.5} />
          <label x={224} y={44} width={120} height={64} size="big" bold tone="notice" text="1级" />
        </box>
        <Row x={0} y={266} width={360} justify="center">
          <Button var="btnDone" label="重生" />
        </Row>
      </box>
      <box var="boxEff" x={148} y={288} width={1} height={1} scaleX={1.4} scaleY={1.4} />
    </box>
    <FullList var="listBag" cell={palaceHero} columns={5} selectEnabled empty="这一族没有可以重生的英雄" />
  </Page>
);
