/*
 * Lays out a ladder lobby with a scrolling ranking on one side and the player's own progress on
 * the other. Subclasses choose skin, row class and help text, and implement initilize() and
 * refresh(), from which they can call showSeason() with their own segment and score. Money is
 * drawn separately, so it can change without redrawing the rest.
 */
import type { SegmentInforVO } from "../../config/arena/SegmentInforVO";
import { Good } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { TextID } from "../../core/texts";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { ASeason } from "../../model/duel/ASeason";
import { GoodProxy } from "../../model/good/GoodProxy";
import type { RankData } from "../../net/req/rank/RankData";
import { HelpTip } from "../../ui/tips/HelpTip";
import { LobbyText } from "../LobbyText";
import type { SegmentRankItem } from "./SegmentRankItem";
import { showSegment } from "./showSegment";

/** The lobby of a ladder of segments: who leads it, and how far one has come oneself. */
export abstract class ALadderUI extends LayoutEUI {
    declare readonly btnHelp: Image;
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
    protected readonly scroll = new ListScroller<RankData>();

    /**
     * The row class is passed as a constructor without parameters, because the scroller creates
     * the rows itself.
     */
    constructor(skin: string, item: new () => SegmentRankItem, helpID: TextID) {
        super(skin, true);
        HelpTip.create(this.btnHelp, Lang.load(helpID));
        this.scroll.setPosition(128, 180, 340, 270);
        this.scroll.setRender(item, { kind: "vertical", gap: 5 });
        this.group.addChild(this.scroll);
        this.initDisplayTouch([this.btnClose, this.btnMoney, this.btnGetSeg, this.btnShowRank, this.btnShowSeg]);
        this.initBtnTouch([this.btnSearch]);
    }

    abstract initilize(): void;
    abstract refresh(): void;

    /** The segment reached, what it brings today, and how far it is to the next. */
    protected showSeason(season: ASeason<SegmentInforVO>, segment: number, score: number): void {
        const { winNum, battleNum, winRate, getseg, searchStatus } = season;
        // Null when there is no segment after this one; the bar is then full and the requirement
        // shows dashes.
        const next = season.getInfo(segment + 1);
        showSegment(this.txtSegment, season.getInfo(segment));
        // With 30 points of 40 needed the bar is scaled to 0.75; with 50 it stays at 1 instead of
        // growing past its frame.
        this.imgBar.scale.x = next ? Math.min(1, score / next.needNum) : 1;
        this.txtNeed.text = next ? `${score}/${next.needNum}` : "---";
        // Without a positive score the label shows a plain 0/0 and leaves out the rate, whatever
        // the counters hold.
        this.txtWin.text = score <= 0 ? "0/0" : `${winNum.v}/${battleNum.v}（${winRate}%）`;
        this.btnSearch.text = Lang.load(LobbyText.FIND_RIVAL, null, searchStatus);
        // The dot marks a reward that can be taken now: not yet taken, and at least segment 1
        // reached.
        this.imgDotSeg.visible = !getseg.v && segment > 0;
        this.showBox(this.btnGetSeg, getseg.v > 0, segment > 0);
    }

    /**
     * Gives three looks: a taken box is open and coloured, one ready to take is closed and
     * coloured, and one out of reach is closed and grey. A taken box never turns grey, even if
     * open is false.
     */
    protected showBox(box: Image, taken: boolean, open: boolean): void {
        box.source = taken ? "IMG_BOX_OPEN_png" : "IMG_BOX_CLOSE_png";
        FilterUtils.gray(box, !taken && !open);
    }

    /**
     * Reads the current amount at each call, so the caller need only say that something changed.
     */
    showMoney(): void {
        this.txtMoney.text = String(GoodProxy.instance.getNum(Good.INGOT));
    }
}
