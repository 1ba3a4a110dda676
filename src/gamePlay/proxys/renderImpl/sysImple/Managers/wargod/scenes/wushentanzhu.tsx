/*
 * Lays out the main scene of the tournament as one fixed tree: a season line and five lamps over
 * the stage, a plate with round, grade and time, and a sheet at the foot with tabs, a description
 * and the doors. Season line and lamps are placed from the top, the plate from the bottom at 416 +
 * 12 = 428, so it moves with the sheet. Lamp i and its label share the centre 89 + i * 143, and
 * the middle three hang 12 lower than the outer two. Labels without a text start empty here.
 */
import { Button, Door, FootSheet, Overlay, place, Scenery, SubTabs, whole } from '#kit';

/** Height of the sheet: what stands above it stays above it on short screens, too. */
const SHEET = 416;
/**
 * Shared by the season line and the phase labels, which stand on the stage picture itself and not
 * on a plate. `as const` keeps both values as literal types when they are spread into a label.
 */
const edge = { outline: 'dark', ground: 'ink' } as const;

/** A lamp for each phase of the tournament, on the rope over the stage. */
const phase = (i: number) => [
  <picture
    var={`lamp${i}`}
    skin="ui/modes/doorLampLit.webp"
    {...place(69 + i * 143, 196 + (i % 4 ? 12 : 0), 40, 60)}
  />,
  <label
    var={`phase${i}`}
    {...place(19 + i * 143, 262 + (i % 4 ? 12 : 0), 140, 30)}
    size="second"
    bold
    textAlign="center"
    {...edge}
  />,
];

/** The war god's tournament: where it stands, and the ways to its fights. */
export default (
  <Overlay decoration="无" mouseThrough={false} mouseEnabled>
    <label bgColor="#243B63" {...whole} />
    <Scenery skin="ui/altar/godStage.webp" {...place(0, 0, 750, 1334)} />
    <label var="labSeasonTime" {...place(25, 150, 700, 30)} size="second" textAlign="center" {...edge} />
    {[0, 1, 2, 3, 4].map(phase)}
    <picture skin="plate" x={125} bottom={SHEET + 12} width={500} height={84}>
      <label var="labRound" {...place(24, 18, 160, 50)} size="title" brush ground="ink" />
      <label var="labGrade" {...place(190, 26, 110, 34)} bold ground="ink" />
      <label var="labTime" {...place(290, 20, 186, 44)} size="head" bold tone="notice" textAlign="right" ground="ink" />
    </picture>
    <FootSheet high={SHEET}>
      <SubTabs var="tabWb" {...place(36, 20, 410, 64)} items={['天榜', '地榜', '人榜']} />
      <label var="labGroup" {...place(452, 30, 70, 40)} bold visible={false} />
      <hBox {...place(470, 34, 244, 34)} space={6}>
        <label var="labBetting" height={34} size="second" tone="soft" text="竞猜截止" visible={false} />
        <label var="labTime2" height={34} bold tone="notice" />
      </hBox>
      <picture skin="card" {...place(36, 98, 678, 76)}>
        <richText var="htmlDesc" {...place(20, 23, 640, 34)} size="second" wrap />
      </picture>
      {(
        [
          ['btnTop', 'mark-war', '对阵'],
          ['btnRecord', 'mark-record', '战报'],
          ['btnBets', 'mark-thumb', '竞猜'],
          ['btnRank', 'mark-rank', '奖励'],
          ['btnFmt', 'mark-defence', '布阵'],
          ['btnIntro', 'entry-tasks', '规则'],
        ] as const
      ).map(([name, mark, label], i) => (
        <Door var={name} mark={mark} x={26 + i * 75} y={194} label={label} />
      ))}
      <Button var="btnDazen" {...place(502, 198, 212, 80)} label="我的对阵" />
    </FootSheet>
  </Overlay>
);
