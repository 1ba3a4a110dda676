/*
 * Lays out the forging page: five inputs with buttons and a wish bar around them, then a stepper
 * for how many runes go in at once, the list of runes and the button that forges. The elements in
 * above are placed by fixed coordinates, while the children follow one another down the page.
 */
import { Actions, Button, Cost, ForgePage, FullList, Progress, pickCell, Row, WordButton } from '#kit';

/**
 * labHint and boxCost share one box of 44. The cost starts hidden, so the hint is what stands
 * there until the two are swapped.
 */
export default (
  <ForgePage
    inputs={5}
    above={[
      <WordButton var="btnSkill" label={'符文\n技能'} right={14} y={560} width={76} height={76} />,
      <WordButton var="btnWish" label="心愿" x={14} y={540} width={76} height={76} dot="imgWish" />,
      <Progress var="barWish" text="labWish" skin="progress-gold" x={8} y={624} width={110} />,
    ]}
  >
    <Row gap={12} height={72}>
      <label width={130} tone="soft" text="一次放入" />
      <Button var="btnDecrease" skin="btn-minus" />
      <label var="labAuto" width={70} height={40} size="head" bold tone="notice" textAlign="center" />
      <Button var="btnAdd" skin="btn-plus" />
      <label grow text="" />
      <Button var="btnAuto" kind="neutral" label="一键放入" />
    </Row>
    <FullList var="listRune" cell={pickCell} columns={6} gapX={15} gapY={10} empty="没有能锻造的符文" selectEnabled />
    <box height={44}>
      <label
        var="labHint"
        left={0}
        right={0}
        centerY={0}
        height={30}
        tone="soft"
        textAlign="center"
        text="放入二到五枚同品质的符文"
      />
      <Cost var="boxCost" centerX={0} width={220} visible={false} />
    </box>
    <Actions>
      <Button var="btnFruitCom" label="锻造" />
    </Actions>
  </ForgePage>
);
