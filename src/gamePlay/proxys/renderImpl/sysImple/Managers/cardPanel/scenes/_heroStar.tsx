/*
 * Lays out the page for raising a hero's star, hidden until it is shown by code. It has two faces:
 * a preview of old and new values above a list of materials with its button, or a set of four
 * tasks. The task box starts at the top and takes the full 452 height, so it covers the place of
 * both boxStarPreview and boxStar, and those have to be hidden while it shows.
 */
import { EditorImg, StarRow, ViewSwitcher } from '#classes';
import { Button, Card, RedDot, Row, whole } from '#kit';
import starMaterial from '#scenes/starMaterial';

/**
 * The fixed width of 210 keeps both sides of the arrow equal, whatever the star row inside
 * measures. For starOld the field is starOld and the box around it is named starOldBox.
 */
const Stars = ({ name }: { name: string }) => (
  <box name={`${name}Box`} width={210} height={36}>
    <StarRow var={name} centerX={0} y={0} />
  </box>
);

/**
 * The upward arrow turned a quarter to point from old to new. The anchors in the middle make it
 * turn about its own centre and not about a corner.
 */
const Arrow = () => <picture skin="arrow-up" width={24} height={24} rotation={90} anchorX={0.5} anchorY={0.5} />;

/** What one star more gives. */
const Gain = ({ label, field }: { label: string; field: string }) => (
  <Row gap={14} height={30} justify="center">
    <label width={110} tone="soft" text={label} />
    <label var={`${field}Old`} width={110} textAlign="right" bold />
    <Arrow />
    <label var={`${field}New`} width={130} bold tone="gain" />
  </Row>
);

/**
 * Only the box and its dot have numbered fields, such as box0 and imgTipTask0; the rest is found
 * by name inside the box. The check mark follows the icon to lie on top of it, and shares its
 * centre: 54 + 24 = 38 + 40 across and 32 + 24 = 16 + 40 down.
 */
const Task = ({ index }: { index: number }) => (
  <box var={`box${index}`} width={156} height={206} mouseEnabled>
    <picture skin="card-parchment" {...whole} />
    <EditorImg name="imgTask" x={38} y={16} width={80} height={80} />
    <picture name="imgDone" skin="check-on" x={54} y={32} width={48} height={48} />
    <label name="labTask" x={10} y={104} width={136} height={90} size="second" textAlign="center" wrap />
    <RedDot quiet var={`imgTipTask${index}`} />
  </box>
);

/** One star more, and what it takes. */
export const HeroStar = () => (
  <box var="boxRaiseStar" height={452} visible={false}>
    <Card var="boxStarPreview" left={0} right={0} y={0} gap={8}>
      <Row gap={20} justify="center">
        <Stars name="starOld" />
        <Arrow />
        <Stars name="starNew" />
      </Row>
      <Gain label="等级上限" field="labCap" />
      <Gain label="战力" field="labPower" />
      <label var="labStarDesc" height={30} tone="gain" bold textAlign="center" />
    </Card>
    <box var="boxStar" left={0} right={0} y={204} height={248}>
      <list
        var="listCardStar"
        cell={starMaterial}
        columns={5}
        gapX={10}
        rows={1}
        centerX={0}
        y={0}
        width={675}
        height={152}
      />
      <Button var="btnUpStar" label="升星" centerX={0} y={168} width={290} />
    </box>
    <box var="boxTask" left={0} right={0} y={0} height={452} visible={false}>
      <Row left={0} right={0} y={8} gap={20} justify="center">
        <EditorImg var="imgTaskIcon" width={100} height={100} />
        <box width={230} height={48}>
          <StarRow var="listStarTask" x={0} y={8} />
          <box var="boxTaskBg" x={0} y={0} width={160} height={48} visible={false}>
            <ViewSwitcher />
            {['凡蜕境', '化神境', '渡劫境', '飞升境'].map((realm, i) => (
              <picture name={`${i + 1}`} skin="plate" x={0} y={0} width={160} height={48} ground="ink">
                <label {...whole} bold textAlign="center" text={realm} />
              </picture>
            ))}
          </box>
        </box>
      </Row>
      <Row left={0} right={0} y={140} justify="between">
        {[0, 1, 2, 3].map((index) => (
          <Task index={index} />
        ))}
      </Row>
      <label left={0} right={0} y={366} height={32} tone="soft" textAlign="center" text="完成全部星位试炼，即可升星" />
    </box>
  </box>
);
