import { Overlay, Tabs, whole } from '#kit';

/** The window of the nobility's reward tracks. */
export default (
  <Overlay decoration="无" ground="ink" mouseThrough={false} mouseEnabled>
    <label bgColor="#101425" {...whole} />
    <box var="boxContent" left={0} right={0} top={0} bottom={96} mouseThrough />
    <picture skin="tabbar" left={0} right={0} bottom={0} height={102} />
    <Tabs
      var="tabJueWei"
      items={[
        { label: '凡境', tag: 'item0', dot: 'fanJingImgTip' },
        { label: '仙境', tag: 'item1', dot: 'xianJingImgTip' },
        { label: '神境', tag: 'item2', dot: 'shenJingImgTip' },
      ]}
    />
  </Overlay>
);
