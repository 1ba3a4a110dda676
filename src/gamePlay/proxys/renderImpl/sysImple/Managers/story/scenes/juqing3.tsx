import { StoryPictures } from './_story';

/** The way along the dyke begins. */
export default (
  <StoryPictures
    name="ferry"
    lines={[
      ['渡口的雾还没散。', '长堤已经听见脚步。'],
      ['你走，一盏灯跟着你。', '后面还有两盏。'],
      ['后半声就在前头。', '跑快些，雾也会跑。'],
    ]}
  />
);
