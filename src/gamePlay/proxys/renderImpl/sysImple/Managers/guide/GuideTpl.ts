import { record } from '#game';

/** One step of a guide. Times are ms, offsets pixels. */
export class GuideTpl extends record(
  'mydb_yindao_tbl',
  {
    guideID: '组ID|d',
    guideType: '类型|d',
    prog: '步骤|d',
    type: '引导类别|d',
    subType: '引导子类别|d',
    /** After it the step is done for the player; 0 never. */
    toNextCD: '自动下一步倒计时|d',
    /** 1 darkens all but the target and keeps taps from it. */
    forceGuide: '是否强制点击|d',
    /** What a speech says; elsewhere the line of story above the instruction. */
    words: '引导文字|s',
    dir: '对话框方向|d',
    /** The scene's name. */
    uiName: '面板名|s',
    compName: '引导控件名|s',
    /** In a list. Below 0 it is the first hero whose next star waits only for a tap. */
    selectIndex: '选中索引|d',
    itemID: '道具id|d',
    cellItem: 'list内控件名|s',
    offX: 'x偏移|d',
    offY: 'y偏移|d',
    /** 0 is no skip button. */
    showSkipT: '跳过时间|d',
    /** 1 goes on when the player closes the panel. */
    close2Next: '关闭面板进入下一步|d',
    sound: '音频编号|s',
    speakerName: '引导师名称|s',
    speakerPort: '引导师头像|d',
    /** The instruction beside the target. */
    bbWords: '气泡文字|s',
    /** 1 closes the windows first. */
    closeUI: '是否关闭弹窗|d',
    // The first row says these for the whole guide.
    canOpenUI: '可开启面板|s',
    closeAct: '关闭活动|d',
    cardInfoActId: '跳转途径|d',
    /** 1 gives way to the next guide. */
    disForce: '打断性|d',
    /** 1 can be skipped. */
    disableSwitching: '是否跳过|d',
  },
  { force2Arr: true },
) {}
