import { Lang } from "../../config/Lang";
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { HelpTip } from "../../core/ui/tips/HelpTip";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { BirdPkProxy } from "../../model/bird/BirdPkProxy";
import { BirdProxy } from "../../model/bird/BirdProxy";
import { GoodProxy } from "../../model/good/GoodProxy";
import { TimeProxy } from "../../net/clock/TimeProxy";
import type { RankData } from "../../net/req/rank/RankData";
import { showSegment } from "../segment/showSegment";
import { BirdPkRankItem } from "./BirdPkRankItem";

const PREMIUM = 1001;
const NOON = 12;

/** The ladder of the month and one's own place on it. */
export class BirdPkUI extends LayoutEUI {
    declare readonly btnHelp: Image;
    declare readonly group: Box;
    declare readonly btnClose: Image;
    declare readonly btnMoney: Image;
    declare readonly btnGetRank: Image;
    declare readonly btnGetSeg: Image;
    declare readonly btnShowRank: Image;
    declare readonly btnShowSeg: Image;
    declare readonly btnBag: Image;
    declare readonly btnSearch: Button;
    declare readonly txtInfor: Label;
    declare readonly txtSegment: Label;
    declare readonly imgBar: Image;
    declare readonly txtNeed: Label;
    declare readonly txtWin: Label;
    declare readonly imgDotRank: Image;
    declare readonly imgDotSeg: Image;
    declare readonly txtBan: Label;
    declare readonly txtMoney: Label;
    private readonly scroll = new ListScroller<RankData>();

    constructor() {
        super("BIRDPK_UI", true);
        HelpTip.create(this.btnHelp, Lang.load(660));
        this.scroll.setPosition(128, 180, 340, 270);
        this.scroll.setRender(BirdPkRankItem, { kind: "vertical", gap: 5 });
        this.scroll.scrollPolicyH = "off";
        this.group.addChild(this.scroll);
        const { btnClose, btnMoney, btnGetRank, btnGetSeg, btnShowRank, btnShowSeg, btnBag } = this;
        this.initDisplayTouch([btnClose, btnMoney, btnGetRank, btnGetSeg, btnShowRank, btnShowSeg, btnBag]);
        this.initBtnTouch([this.btnSearch]);
    }

    initilize(): void {
        this.refreshBan();
        this.refresh();
    }

    refresh(): void {
        const arena = BirdPkProxy.instance;
        const { rankList, rankNum, score, segment, battleNum, winNum, winRate, getrank, getseg } = arena;
        this.scroll.dataList = rankList;
        this.txtInfor.textFlow = Lang.load(662, null, rankNum.v, score.v);
        showSegment(this.txtSegment, arena.getInfo(segment.v));
        const next = arena.getInfo(segment.v + 1);
        this.imgBar.scale.x = next ? Math.min(1, score.v / next.needNum) : 1;
        this.txtNeed.text = next ? `${score.v}/${next.needNum}` : "---";
        this.txtWin.text = score.v <= 0 ? "0/0" : `${winNum.v}/${battleNum.v}（${winRate}%）`;
        this.btnSearch.text = Lang.load(661, null, arena.searchStatus);
        const open = TimeProxy.instance.cur.hour >= NOON;
        this.imgDotRank.visible = !getrank.v && open && rankNum.v > 0;
        this.imgDotSeg.visible = !getseg.v && segment.v > 0;
        showBox(this.btnGetRank, getrank.v > 0, open);
        showBox(this.btnGetSeg, getseg.v > 0, segment.v > 0);
    }

    refreshBan(): void {
        const banned = (BirdPkProxy.instance.banList ?? []).map(({ v }) => BirdProxy.instance.getInfo(v)?.name);
        this.txtBan.text = banned.filter(Boolean).join("、");
    }

    showMoney(): void {
        this.txtMoney.text = String(GoodProxy.instance.getNum(PREMIUM));
    }
}

function showBox(box: Image, taken: boolean, open: boolean): void {
    box.source = taken ? "IMG_BOX_OPEN_png" : "IMG_BOX_CLOSE_png";
    FilterUtils.gray(box, !taken && !open);
}
