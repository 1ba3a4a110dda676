import { CBMemberDock, CBMemberPage } from '#classes';
import { ModePlace, RoundButton, SubTabs } from '#kit';

/** Four places stand free at the top, for the words above them. */
const dock = (place: number) => (
  <CBMemberDock
    name={`boxDock${place}`}
    x={36 + 346 * (place % 2)}
    y={104 * Math.floor(place / 2)}
    width={332}
    height={96}
    ground="ink"
    mouseEnabled
  >
    <picture skin="card-dark" left={0} right={0} top={0} bottom={0} alpha={0.88} />
    <picture name="imgHead" x={12} y={14} width={68} height={68} />
    <picture skin="avatar-frame" x={5} y={7} width={82} height={82} />
    <label name="labName" x={98} y={8} width={180} height={30} bold />
    <label name="labCP" x={98} y={38} width={120} height={26} size="second" tone="notice" />
    <label name="labPos" right={12} y={8} width={50} height={30} size="name" brush tone="soft" textAlign="right" />
    {[0, 1, 2].map((i) => (
      <picture name={`star${i}`} skin="star" x={98 + 28 * i} y={64} width={26} height={26} />
    ))}
  </CBMemberDock>
);

const page = (
  <CBMemberPage width={750} height={416} mouseThrough>
    {[0, 1, 2, 3, 4, 5, 6, 7].map(dock)}
  </CBMemberPage>
);

const side = (who: 'My' | 'Foe') => {
  const place = who === 'My' ? ({ left: 20 } as const) : ({ right: 20 } as const);
  const textAlign = who === 'My' ? 'left' : 'right';
  return (
    <box {...place} y={14} width={250} height={76}>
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

export default (
  <ModePlace title="对阵" picture="ui/clan/battleDusk.webp" help="">
    <list var="listMember" x={0} top={116} width={750} bottom={130} scroll="vertical" gapY={0} cell={page} />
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
    <box left={0} right={0} bottom={0} height={130} mouseEnabled>
      <picture skin="navbar" left={0} right={0} top={0} bottom={0} />
      <SubTabs var="tabTargetType" x={30} y={36} items={['本宗', '对手']} />
      <label var="labChlgT" x={330} y={48} width={230} height={32} textAlign="center" />
      <RoundButton var="btnChlgRcd" picture="mark-rank" label="战报" x={620} y={6} />
    </box>
  </ModePlace>
);
