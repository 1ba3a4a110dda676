/*
 * Lays out the hero gallery: camp tabs on top, a strip with the camp's points and next reward, two
 * counts, and the grid of heroes that takes the height left over. The template holds no logic;
 * code reaches the parts of the page by their var and the parts of a hero cell by their name.
 */
import { CardLibraCell } from '#classes';
import { Button, CampTabs, Column, FullList, ItemBox, Page, Progress, Row } from '#kit';
import { CampIcons } from './_campIcons';

/**
 * The lock starts hidden. The claim button hangs over the top right corner by 8 and 10, and its
 * hitArea reaches 12 further left and 12 further down than its 58 by 58 picture, which makes it
 * easier to hit.
 */
const hero = (
  <CardLibraCell width={158} height={192}>
    <ItemBox name="ctn" side={158} />
    <picture name="lock" skin="lock" centerX={0} top={48} width={56} height={56} visible={false} />
    <label name="labName" left={-4} right={-4} bottom={0} height={28} size="second" textAlign="center" />
    <Button name="btnClaim" skin="btn-round" right={-8} top={-10} width={58} height={58} hitArea={[-12, -2, 72, 72]}>
      <picture skin="coin-jade" x={9} y={9} width={40} height={40} />
    </Button>
  </CardLibraCell>
);

/**
 * The second camp icon, fly, starts hidden and has its own position over the strip instead of a
 * place in the row.
 */
export default (
  <Page gap={14}>
    <CampTabs var="tabBelong" campsOnly />
    <picture var="boxPoints" skin="card-parchment" flow="row" height={128} pad={[0, 24]} gap={18}>
      <CampIcons var="imgJF" side={64} />
      <Column grow gap={8}>
        <Row height={32} gap={6}>
          <label tone="soft" text="谱分" />
          <hBox height={32} space={2}>
            <label var="myPoints" size="name" bold tone="notice" />
            <label size="name" tone="soft" text="/" />
            <label var="needPoints" size="name" tone="soft" />
          </hBox>
        </Row>
        <Progress var="pro" skin="progress-gold" />
      </Column>
      <box var="getRwd" width={92} height={92} mouseEnabled>
        <picture name="eff" skin="cell-selected" left={-6} right={-6} top={-6} bottom={-6} />
        <ItemBox name="ctn" side={92} />
      </box>
      <Button var="btnJifen" kind="mist" small label="奖励" dot="imtTipJifen" />
      <CampIcons free var="fly" side={48} right={60} top={40} visible={false} />
    </picture>
    <box height={32}>
      <hBox left={0} height={32} space={8}>
        <label tone="soft" text="已结识" />
        <label var="labMet" bold />
      </hBox>
      <hBox var="boxBest" right={0} height={32} space={8}>
        <label var="labBest" tone="soft" />
        <label var="labBestMet" bold />
      </hBox>
    </box>
    <box var="boxCard" flow="column" grow>
      <FullList var="cards" cell={hero} columns={4} selectEnabled empty="这一族还没有英雄" />
    </box>
  </Page>
);
