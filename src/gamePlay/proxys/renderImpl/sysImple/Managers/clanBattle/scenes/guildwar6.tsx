/*
 * Lays out the battlefield: a scrolling list of pages with eight places each, a summary of both
 * guilds over it and a bar with tabs at the bottom. The pages fit what pagesOf in matchOf yields,
 * which leaves the first four places empty because the summary stands there. Both guilds are shown
 * by the same list.
 */
import { CBMemberDock, CBMemberPage, ModelBox } from '#classes';
import { Caption, ModePlace, RoundButton, SubTabs } from '#kit';

/** Eight places on the court, four in a row. */
const dock = (place: number) => (
  <CBMemberDock
    name={`boxDock${place}`}
    x={11 + 182 * (place % 4)}
    y={292 * Math.floor(place / 4)}
    width={182}
    height={284}
    ground="ink"
    mouseEnabled
  >
    <picture skin="ui/contest/spotFoe.webp" x={10} y={168} width={162} height={68} />
    <box name="model" x={91} y={204} width={1} height={1} scaleX={0.92} scaleY={0.92}>
      <ModelBox />
    </box>
    <label name="labPos" x={10} y={8} width={40} height={30} size="second" bold outline="dark" tone="soft" />
    {[0, 1, 2].map((i) => (
      <picture name={`star${i}`} skin="star" x={49 + 28 * i} y={204} width={28} height={28} />
    ))}
    <label bgColor="#101425" alpha={0.72} x={6} y={232} width={170} height={50} text="" />
    <Caption name="labName" x={0} y={232} width={182} height={26} size="second" />
    <Caption name="labCP" x={0} y={256} width={182} height={26} size="second" tone="notice" />
  </CBMemberDock>
);

/**
 * Places are numbered from 0 on each page, and their count has to equal DOCKS. With four places
 * left free, the first dock of the second page is entry 8 and so holds the member with index 4,
 * whom the server calls place 5. The height of 584 is two rows of 292, gap included, so pages can
 * follow each other without a gap of their own.
 */
const page = (
  <CBMemberPage width={750} height={584} mouseThrough>
    {[0, 1, 2, 3, 4, 5, 6, 7].map(dock)}
  </CBMemberPage>
);

/**
 * Builds one half of the summary, and the foe's as its mirror image, anchored at the right. The
 * var names are put together from who, as in labMyStar and labFoeStar, so another value for it
 * renames them all.
 */
const side = (who: 'My' | 'Foe') => {
  const place = who === 'My' ? ({ left: 20 } as const) : ({ right: 20 } as const);
  const textAlign = who === 'My' ? 'left' : 'right';
  return (
    <box var={`box${who}`} {...place} y={14} width={250} height={76} mouseEnabled>
      <label var={`lab${who}ClanName`} width={250} textAlign={textAlign} y={0} height={34} size="name" bold />
      <picture
        var={`img${who}Star`}
        skin="star"
        {...(who === 'My' ? { left: 0 } : { right: 0 })}
        y={38}
        width={34}
        height={34}
      />
      <label
        var={`lab${who}Star`}
        {...(who === 'My' ? { left: 42 } : { right: 42 })}
        width={100}
        textAlign={textAlign}
        y={38}
        height={34}
        size="name"
        bold
        tone="notice"
      />
    </box>
  );
};

/** Both guilds, and what helps them. */
const summary = (
  <box x={36} y={116} width={678} height={200}>
    <picture skin="card-dark" left={0} right={0} top={0} bottom={0} />
    {side('My')}
    <label centerX={0} y={30} width={80} height={44} size="title" brush textAlign="center" text="对" />
    {side('Foe')}
    <box var="imgBuffBg" x={20} y={104} width={638} height={84}>
      <picture skin="plate" left={0} right={0} top={0} bottom={0} />
      <picture var="imgBuff" x={14} y={14} width={56} height={56} />
      <richText var="labBuffDesc" x={84} y={24} width={540} height={40} size="second" />
    </box>
  </box>
);

/**
 * The list ends 130 above the bottom, which is the height of the bar, so the two numbers have to
 * change together.
 */
export default (
  <ModePlace title="对阵" picture="map/battleDusk.webp" high={1625} help="" scrolls over={summary}>
    <list var="listMember" x={0} top={40} width={750} bottom={130} scroll="vertical" gapY={0} cell={page} />
    <box left={0} right={0} bottom={0} height={130} mouseEnabled>
      <picture skin="navbar" left={0} right={0} top={0} bottom={0} />
      <SubTabs var="tabTargetType" x={30} y={36} items={['本宗', '对手']} />
      <label var="labChlgT" x={330} y={48} width={230} height={32} textAlign="center" />
      <RoundButton var="btnChlgRcd" picture="mark-rank" label="战报" x={620} y={6} />
    </box>
  </ModePlace>
);
