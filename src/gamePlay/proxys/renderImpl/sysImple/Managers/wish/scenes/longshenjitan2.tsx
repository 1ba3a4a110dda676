/*
 * Lays out the exchange: the hero who leaves at the left, the one who comes at the right, the
 * rules below them and the buttons at the bottom. Each side holds a placeholder and a hero card at
 * the same x, and WishExchangeManager shows one of the two. The change button overlaps the cancel
 * and keep buttons, so it must be hidden while those are visible.
 */
import { ArtWords, Button, Caption, Cost, Overlay, place, whole } from '#kit';
import { HeroCard } from '#scenes/_heroCard';

/** Heroes keep their proportions: a higher one would reach into the other. */
const HEIGHT = 434;

/**
 * Three promises to the player: camp rank, star and level stay, a result can be refused without
 * losing the first hero, and the price is not given back. They stand 42 apart from y 26, so the
 * third ends at 146 of the panel's 172, and a fourth would run out of it.
 */
const rules = ['来的那位同品同星，等级照旧', '不合心意可以放弃，原来那位还在', '放弃了，花掉的也不退回'];

/**
 * The card starts hidden, as the manager shows it once there is a hero for it. The level line
 * begins 8 below the card and ends at 434 + 8 + 34 = 476, within the 478 of the box.
 */
const Side = ({ index, x }: { index: 0 | 1; x: number }) => (
  <box x={x} y={0} width={310} height={HEIGHT + 44} mouseThrough>
    <HeroCard name={`img${index}`} height={HEIGHT} x={0} y={0} mouseEnabled visible={false} />
    <Caption var={`labLev${index}`} left={0} right={0} y={HEIGHT + 8} height={34} size="name" />
  </box>
);

/** A place that still is empty. */
const Nobody = ({ name, sign, text, x }: { name: string; sign: 'btn-plus' | 'unknown'; text: string; x: number }) => (
  <box var={name} x={x} y={0} width={310} height={HEIGHT} mouseEnabled>
    <picture skin="card-parchment" {...whole} alpha={0.92} />
    <picture skin="wash-foot" {...place(16, HEIGHT - 184, 278, 168)} />
    <picture skin={sign} {...place(105, HEIGHT / 2 - 90, 100, 100)} />
    <label {...place(0, HEIGHT / 2 + 36, 310, 40)} ground="paper" size="name" bold textAlign="center" text={text} />
  </box>
);

/** One hero for another of the same camp. */
export default (
  <Overlay decoration="无" ground="ink">
    <ArtWords
      {...place(100, 196, 550, 36)}
      size="body"
      textAlign="center"
      text="送一位回家，同族同星的另一位会来，机会都一样"
    />
    <box x={40} y={250} width={670} height={HEIGHT + 44} mouseThrough>
      <Nobody name="imgNobody" sign="btn-plus" text="点此选择英雄" x={0} />
      <Nobody name="imgNil" sign="unknown" text="会是谁呢" x={360} />
      <Side index={0} x={0} />
      <Side index={1} x={360} />
      <picture
        skin="arrow-up"
        x={307}
        y={HEIGHT / 2 - 28}
        width={56}
        height={56}
        rotation={90}
        anchorX={0.5}
        anchorY={0.5}
      />
    </box>
    <picture skin="card-dark" ground="ink" x={40} y={764} width={670} height={172}>
      {rules.map((text, i) => (
        <label left={0} right={0} y={26 + i * 42} height={36} tone="soft" textAlign="center" text={text} />
      ))}
    </picture>
    <box left={0} right={0} y={974} height={160} mouseThrough>
      <Cost var="boxCost" x={305} y={0} />
      <Button var="btnTrans" x={230} y={56} width={290} label="请另一位" />
      <Button var="btnCancel" kind="neutral" x={70} y={56} width={290} label="放弃" />
      <Button var="btnDone" x={390} y={56} width={290} label="留下" />
    </box>
  </Overlay>
);
