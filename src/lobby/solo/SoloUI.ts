import { Lang } from "../../config/Lang";
import { ListScroller } from "../../core/comp/ListScroller";
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { HelpTip } from "../../core/ui/tips/HelpTip";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { ActivityProxy } from "../../model/activity/ActivityProxy";
import { SoloProxy } from "../../model/duel/SoloProxy";
import { GoodProxy } from "../../model/good/GoodProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { MarkProxy } from "../../model/mark/MarkProxy";
import type { RankData } from "../../net/req/rank/RankData";
import { PREMIUM } from "../duel/duelIds";
import { lay } from "../duel/lay";
import { showSegment } from "../segment/showSegment";
import { SoloRankItem } from "./SoloRankItem";
import { SoloTeamItem } from "./SoloTeamItem";

const SEASON = 200;
const SCORE = 53;
const TEAM = 5;

/** The ladder's lobby. */
export class SoloUI extends LayoutEUI {
    declare readonly btnHelp: Image;
    declare readonly txtTip: Label;
    declare readonly group: Box;
    declare readonly btnClose: Image;
    declare readonly btnMoney: Image;
    declare readonly btnGetSeg: Image;
    declare readonly btnShowRank: Image;
    declare readonly btnShowSeg: Image;
    declare readonly btnSearch: Button;
    declare readonly txtInfor: Label;
    declare readonly txtSegment: Label;
    declare readonly imgBar: Image;
    declare readonly txtNeed: Label;
    declare readonly txtWin: Label;
    declare readonly imgDotSeg: Image;
    declare readonly txtMoney: Label;
    private readonly scroll = new ListScroller<RankData>();
    private readonly team: readonly SoloTeamItem[];

    constructor() {
        super("SOLO_UI", true);
        HelpTip.create(this.btnHelp, Lang.load(816));
        const { startStr, endStr } = ActivityProxy.instance.getInfo(SEASON)!;
        this.txtTip.text = `赛季（段位）持续时间：${startStr}至${endStr}`;
        this.scroll.setPosition(128, 180, 340, 270);
        this.scroll.setRender(SoloRankItem, { kind: "vertical", gap: 5 });
        this.scroll.scrollPolicyH = "off";
        this.scroll.list.on("itemTap" as never, this.selectItem, this);
        this.group.addChild(this.scroll);
        this.team = lay(
            TEAM,
            this.group,
            i => new SoloTeamItem(i + 1),
            i => [522 + 58 * i, 447],
        );
        for (const place of this.team) place.on("pointertap", () => EventManager.dispatchPanelEvent(this, "selectTeam"));
        this.initDisplayTouch([this.btnClose, this.btnMoney, this.btnGetSeg, this.btnShowRank, this.btnShowSeg]);
        this.initBtnTouch([this.btnSearch]);
    }

    private selectItem({ item }: { item: RankData }): void {
        EventManager.dispatchPanelEvent(this, "selectItem", item);
    }

    initilize(): void {
        const { rankList, rankNum, segID, segName, segScore, winNum, battleNum, winRate } = SoloProxy.instance;
        this.scroll.dataList = rankList;
        this.scroll.reset();
        this.txtInfor.textFlow = Lang.load(817, null, rankNum.v, MarkProxy.instance.getValue(SCORE), segName, segScore.v);
        showSegment(this.txtSegment, SoloProxy.instance.getInfo(segID));
        const next = SoloProxy.instance.getInfo(segID + 1);
        this.imgBar.scale.x = next ? segScore.v / next.needNum : 1;
        this.txtNeed.text = next ? `${segScore.v}/${next.needNum}` : "---";
        this.txtWin.text = segScore.v <= 0 ? "0/0" : `${winNum.v}/${battleNum.v}（${winRate}%）`;
        this.refresh();
        this.refreshTeam();
    }

    refresh(): void {
        const { getseg, segID, searchStatus } = SoloProxy.instance;
        this.imgDotSeg.visible = !getseg.v && segID > 0;
        this.btnGetSeg.source = getseg.v ? "IMG_BOX_OPEN_png" : "IMG_BOX_CLOSE_png";
        FilterUtils.gray(this.btnGetSeg, segID <= 0);
        this.btnSearch.text = Lang.load(661, null, searchStatus);
    }

    refreshTeam(): void {
        for (const [i, place] of this.team.entries()) place.showHero(LordProxy.instance.soloTeam[i]);
    }

    showMoney(): void {
        this.txtMoney.text = String(GoodProxy.instance.getNum(PREMIUM));
    }
}
