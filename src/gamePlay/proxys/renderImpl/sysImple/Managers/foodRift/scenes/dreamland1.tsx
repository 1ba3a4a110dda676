/*
 * Lays out one floor as a static element tree that the default export holds ready-built. The four
 * middles in `courts` drive two passes: one places a `Foe` on each middle, the other rings it with
 * five boxes from `district`, and a fifth, smaller `Foe` stands between them. `Foe`, `Fact` and
 * `Help` only save repetition; they take the `var` names or children from the caller, so the names
 * built from an index, such as `btnSub1` or `boxDistrict4_5`, are what tells the repeated parts
 * apart.
 */
import { FRiftFellowStateCell, FRiftFoeCard } from '#classes';
import type { Common, SceneElement } from '#kit';
import { Button, Caption, HeroLife, ModeFoot, ModePlace, place, RedDot, RoundButton, whole } from '#kit';
import type { Skin } from '#skins';

/** The middles of the four courts, as the picture has them. */
const courts = [
  [188, 330],
  [562, 330],
  [188, 700],
  [562, 700],
] as const;
/**
 * Counted from 1, because the number goes into the `var` name as it is and `district` subtracts 1
 * for the angle. Five entries fit the 72 degrees between places; another count needs another
 * angle.
 */
const DISTRICTS = [1, 2, 3, 4, 5];
/** How far the places of a court lie from its middle. */
const AWAY = 138;
/** How large they are. */
const SIZE = 0.6;

/** Who guards a court or rules the floor. */
const Foe = ({
  name,
  card,
  skin,
  x,
  y,
  side,
  children,
}: Common & { name: string; card: string; skin: Skin; side: number }) => (
  <Button var={name} skin={skin} {...place(Number(x) - side / 2, Number(y) - side / 2, side, side)}>
    <FRiftFoeCard var={card} {...place(-10, side - 22, side + 20, 50)} ground="ink">
      <progressBar name="progHP" skin="hp-foe" left={8} right={8} y={0} height={18} value={1} />
      <Caption name="labName" left={-14} right={-14} y={20} height={26} size="note" />
      <picture name="imgAwake" skin="check-on" centerX={0} y={-12} width={40} height={40} visible={false} />
    </FRiftFoeCard>
    {children}
  </Button>
);

/**
 * Builds one place on the ring round a court. Both numbers count from 1: `district(1, 1)` gives
 * `boxDistrict1_1`, straight above the first middle at x 142, y 144, and `district(1, 2)` follows
 * clockwise at x 274, y 239.
 */
const district = (court: number, index: number): SceneElement => {
  const [x, y] = courts[court - 1];
  // A fifth of a circle is 72 degrees, and -90 puts the first place at the top since y grows
  // downwards. Index 2 gives -18 degrees, to the right and a little above the middle.
  const turn = ((index - 1) * 72 - 90) * (Math.PI / 180);
  // Size before scaling. The box shrinks from its top left corner, so half of the scaled size,
  // 45.6 by 48, is taken off above to centre it on the ring.
  const width = 152;
  const height = 160;
  return (
    <box
      var={`boxDistrict${court}_${index}`}
      x={Math.round(x + AWAY * Math.cos(turn) - (width * SIZE) / 2)}
      y={Math.round(y + AWAY * Math.sin(turn) - (height * SIZE) / 2)}
      width={width}
      height={height}
      scaleX={SIZE}
      scaleY={SIZE}
      mouseThrough
    >
      <picture name="slab" skin="ui/modes/realmSlab.webp" {...place(12, 40, 128, 98)} />
    </box>
  );
};

/**
 * A pill in the row at the top; only `x` and `width` differ. `Number` is needed because the shared
 * props don't promise plain numbers, and both must be given, as a missing one would become NaN.
 */
const Fact = ({ x, width, children }: Common) => (
  <picture skin="pill" {...place(Number(x), 108, Number(width), 44)}>
    {children}
  </picture>
);

/** What helps on the way, with how many of it there are. */
const Help = ({
  button,
  count,
  icon,
  label,
  x,
}: {
  /**
   * Becomes the `var` of the round button, so it must be unique on the floor.
   */
  button: string;
  /**
   * Becomes the `var` of the label in the small pill, which shows 0 until something else is
   * written.
   */
  count: string;
  /**
   * File name with its ending; the folder `icon/` is put in front.
   */
  icon: string;
  label: string;
  x: number;
}) => (
  <RoundButton var={button} picture={`icon/${icon}`} label={label} x={x} y={24}>
    <picture skin="pill" {...place(50, -8, 46, 34)}>
      <label var={count} {...whole} size="note" bold ground="ink" textAlign="center" text="0" />
    </picture>
  </RoundButton>
);

/** A floor of the god realm: four courts with their guards, and between them who rules it. */
export default (
  <ModePlace title="神域" picture="ui/modes/godRealm.webp" fixed>
    <Fact x={14} width={150}>
      <label var="labFloor" {...whole} size="name" bold tone="notice" textAlign="center" />
    </Fact>
    <Fact x={438} width={298}>
      <richText var="labResetT" {...place(10, 8, 278, 30)} textAlign="center" />
    </Fact>
    {courts.map(([x, y], i) => (
      <Foe name={`btnSub${i + 1}`} card={`boxCard${i + 1}`} skin="ring-purple" x={x} y={y} side={172} />
    ))}
    {courts.flatMap((_, i) => DISTRICTS.map((index) => district(i + 1, index)))}
    <Foe name="btnBoss" card="boxCard5" skin="ring-red" x={375} y={506} side={150}>
      <picture var="imgBossDeco" skin="lamp-hot" {...place(57, -44, 36, 36)} mouseEnabled={false} />
    </Foe>
    <box left={0} right={0} bottom={0} height={460} mouseThrough>
      <list
        var="listFellows"
        cell={<HeroLife as={FRiftFellowStateCell} mouseEnabled />}
        columns={6}
        rows={1}
        gapX={16}
        selectEnabled
        {...place(47, 24, 660, 122)}
      />
      <RoundButton var="btnRank" picture="entry-rank" label="榜单" x={24} y={176} />
      <RoundButton var="imgBuffList" picture="icon/buff_star.png" label="增益" x={128} y={176}>
        <picture skin="pill" {...place(50, -8, 46, 34)}>
          <label var="labBuffNum" {...whole} size="note" bold ground="ink" textAlign="center" text="0" />
        </picture>
      </RoundButton>
      <Button var="btnBattleAll" {...place(255, 186, 240, 80)} label="逐个唤醒" />
      <RoundButton var="btnKillingRwd" picture="chest" label="" x={600} y={176}>
        <Caption var="labKilledNum" x={-38} y={80} width={160} height={28} size="second" />
        <RedDot var="imgTipKillingRwd" />
      </RoundButton>
    </box>
    <ModeFoot>
      <Help button="btnHealPot" count="labHealPotNum" icon="pill_207001.png" label="疗伤散" x={70} />
      <Help button="btnExpel" count="labExpelPotNum" icon="incense_207002.png" label="醒神香" x={246} />
      <Help button="btnMerchant" count="labMerchantNum" icon="lantern_667103.png" label="唤行脚商" x={422} />
      <RoundButton var="btnGoods" picture="nav-shop" label="货架" x={598} y={24} />
    </ModeFoot>
  </ModePlace>
);
