import { ViewSwitcher } from '#classes';
import { Button, ItemBox, Overlay, place, RedDot, whole } from '#kit';
import type { Skin } from '#skins';

const elements = [
  { name: 'Fire', x: 40, y: 230, camp: 0, label: '火' },
  { name: 'Water', x: 390, y: 230, camp: 1, label: '水' },
  { name: 'Wind', x: 40, y: 570, camp: 2, label: '风' },
  { name: 'Thunder', x: 390, y: 570, camp: 3, label: '雷' },
] as const;

const sets = ['火之十鸣', '水之十鸣', '风之十鸣', '雷之十鸣'];

const Element = ({ name, x, y, camp, label }: (typeof elements)[number]) => (
  <Button var={`btn${name}`} skin="card-dark" {...place(x, y, 320, 320)}>
    <picture skin={`camp-${camp}` as Skin} {...place(24, 24, 72, 72)} />
    <label {...place(110, 32, 190, 56)} size="big" brush text={`${label}之声`} />
    <box var={`btn${name}Box`} {...place(20, 106, 280, 194)}>
      <ViewSwitcher />
      <box name="1" {...whole}>
        <picture skin="ui/zhaohuan/bellFar.png" {...place(80, 6, 120, 120)} />
        <label {...place(0, 146, 280, 36)} size="name" bold tone="notice" textAlign="center" text="鸣十声" />
      </box>
      <box name="2" {...whole}>
        {/* Behind the best hero, if there is one. */}
        <picture skin="ui/zhaohuan/bellFar.png" {...place(80, 6, 120, 120)} alpha={0.4} />
        <label {...place(0, 146, 280, 36)} size="name" bold tone="gain" textAlign="center" text="查看结果" />
      </box>
    </box>
    <ItemBox var={`boxCard${name}`} side={126} x={97} y={106} />
    <RedDot var={`imgTip${name}`} />
  </Button>
);

export default (
  <Overlay decoration="无" ground="ink" mouseThrough={false} mouseEnabled>
    <picture
      var="imgBG"
      skin="ui/zhaohuan/summonFen.webp"
      centerX={0}
      centerY={0}
      width={750}
      height={1626}
      mouseEnabled
    />
    <picture skin="shield" {...whole} alpha={0.5} mouseEnabled={false} />
    <Button var="btnClose" skin="btn-back" x={14} y={14} />
    <picture skin="title-label" {...place(235, 26, 280, 66)}>
      <label {...whole} size="title" brush ground="paper" textAlign="center" text="四方来声" />
    </picture>
    <box {...place(0, 0, 750, 1334)} centerY={0} mouseThrough>
      <picture skin="sign" {...place(125, 140, 500, 60)}>
        <box var="gameTip" {...whole}>
          <ViewSwitcher />
          {sets.map((set, i) => (
            <label name={`${i + 1}`} {...whole} textAlign="center" text={`${set}：四种声音，留下一种`} />
          ))}
        </box>
      </picture>
      {elements.map((element) => (
        <Element {...element} />
      ))}
      <label
        {...place(75, 930, 600, 64)}
        wrap
        outline="dark"
        textAlign="center"
        text="每种声音可先听十声。选定一种留下，其余的便散入雾中。"
      />
      <label var="labKeep" {...place(75, 1000, 600, 36)} outline="dark" bold tone="notice" textAlign="center" />
    </box>
  </Overlay>
);
