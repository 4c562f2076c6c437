import { MsgTips } from '#app/components/pop/MsgTips';
import { VideoStudioData } from '#app/data/VideoStudioData';
import { VideoStudioModel } from '#app/model/VideoStudioModel';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EEvent } from '#enums/event/EEvent';
import { MAX_COLLECTED } from '#enums/replays';
import type { FightReportInfo } from '#formats/messages/replays';
import type { Nodes } from '#generated/nodes';
import { kindName } from './texts';

export interface VideoStudioListItemView extends Nodes<'videoStudio/VideoStudioListItem'> {}

const TEXT_COLLECT = 1400024;
const TEXT_UNCOLLECT = 1400025;
const TEXT_COLLECTED = 1400026;
const TEXT_LIKE = 1400027;
const TEXT_LIKED = 1400028;
const TEXT_ROUNDS = 1400033;
const TEXT_COLLECTION_FULL = 1400035;
const TEXT_LIKED_ALREADY = 1400036;
const TEXT_NO_LIKES = 1400037;

const picture = (name: string, isLit: boolean): string =>
  PathMgr.getRes(`videoStudio/${name}${isLit ? '_on' : ''}.png`);

/** One stored fight: both sides, and what can be done with it. */
export class VideoStudioListItemView extends ItemBox<FightReportInfo> {
  private get entry(): FightReportInfo {
    return this.item;
  }

  protected override onCreate(): void {
    this.btn_play.on('click', this, this.onPlay);
    this.btn_data.on('click', this, () => VideoStudioModel.FightVodieReportReq_262005(this.entry.id, this.entry.type));
    this.btn_share.on('click', this, this.onShare);
    this.btn_collect.on('click', this, this.onCollect);
    this.btn_like.on('click', this, this.onLike);
  }

  protected override dataChanged(): void {
    const { entry } = this;
    const [attacker, defender] = entry.roles;
    const isWon = attacker?.rid === entry.win;
    this.side_attack.show(attacker, isWon);
    this.side_defence.show(defender, !isWon);
    this.lbl_kind.text = kindName(entry.type);
    this.lbl_rounds.text = L.getLanFM(TEXT_ROUNDS, entry.round, entry.maxRound);
    this.lbl_time.text = TimeUtils.dateFormat('yyyy-MM-dd hh:mm:ss', entry.time);
    this.lbl_likeCount.text = entry.like;
    this.lbl_shareCount.text = entry.share;
    this.lbl_playCount.text = entry.play;

    const isLiked = VideoStudioData.isLiked(entry);
    this.img_like.src = picture('like', isLiked);
    this.lbl_like.text = L.getLan(isLiked ? TEXT_LIKED : TEXT_LIKE);
    const isCollected = VideoStudioData.isCollected(entry);
    const collectedText = VideoStudioData.isOpenCollectView ? TEXT_UNCOLLECT : TEXT_COLLECTED;
    this.img_collect.src = picture('collect', isCollected);
    this.lbl_collect.text = L.getLan(isCollected ? collectedText : TEXT_COLLECT);
  }

  private onPlay(): void {
    if (VideoStudioData.checkCanPlay()) VideoStudioModel.ReportPlayReq_262008(this.entry.id, this.entry.type);
  }

  private onShare(): void {
    const { id, type, roles } = this.entry;
    const [attName = '', defName = ''] = roles.map(({ name }) => name);
    if (VideoStudioData.canShare()) R.notifyView(EEvent.VideoStudioShareView, { id, type, attName, defName });
  }

  private onCollect(): void {
    const { id, type } = this.entry;
    if (VideoStudioData.isCollected(this.entry)) {
      if (VideoStudioData.isOpenCollectView) VideoStudioModel.ReportUnclollectReq_262007(id, type);
      else MsgTips.tipsError2Tag(TEXT_COLLECTED);
    } else if ((VideoStudioData.arrCollectVideo?.length ?? 0) >= MAX_COLLECTED)
      MsgTips.tipsError2Tag(TEXT_COLLECTION_FULL);
    else VideoStudioModel.ReportCollectReq_262006(id, type);
  }

  private onLike(): void {
    if (VideoStudioData.isLiked(this.entry)) MsgTips.tipsError2Tag(TEXT_LIKED_ALREADY);
    else if (VideoStudioData.likesLeft <= 0) MsgTips.tipsError2Tag(TEXT_NO_LIKES);
    else VideoStudioModel.ReportLikeReq_262001(this.entry.id, this.entry.type);
  }
}
