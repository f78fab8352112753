/*
 * Shows the region ranking, the rank of the player's own region and the player's last score. A
 * short ranking goes into fixed slots, a longer one into a horizontal scroller, and a notice
 * replaces both when there is no region or no ranking. Slots and scroller are built once, and
 * initilize() decides which of them is seen.
 */
import { ConfigGame } from "../../config/ConfigGame";
import { Counter } from "../../config/ids/Counter";
import { Lang } from "../../config/Lang";
import { ListScroller } from "../../core/comp/ListScroller";
import { AssetDict } from "../../core/load/AssetDict";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { MovieClip } from "../../engine/MovieClip";
import { SheepProxy } from "../../model/boss/SheepProxy";
import { MarkProxy } from "../../model/mark/MarkProxy";
import type { RankSheepData } from "../../net/req/rank/RankSheepData";
import { FlowEffect } from "../../ui/effects/FlowEffect";
import { LobbyText } from "../LobbyText";
import { SheepRankItem } from "./SheepRankItem";

/**
 * The most entries shown without scrolling; beyond that the scroller takes over.
 */
const SLOTS = 6;
/**
 * Distance from the left edge of one slot to the next.
 */
const STEP = 145;
/** Positions of the sheep. */
const PLACES = [
    [747, 491],
    [224, 88],
    [748, 101],
    [172, 491],
] as const;

/** The regions by their sheep. */
export class SheepUI extends LayoutEUI {
    declare readonly imgTitle: Box;
    declare readonly group: Box;
    declare readonly groupNone: Box;
    declare readonly groupRank: Box;
    declare readonly txtRank: Label;
    declare readonly txtScore: Label;
    declare readonly btnStart: Box;
    declare readonly btnClose: Image;
    private readonly slots: readonly SheepRankItem[];
    private readonly scroll = new ListScroller<RankSheepData>();

    constructor() {
        super("SHEEP_UI", true);
        new FlowEffect(this.imgTitle, 10, 10, true);
        this.slots = Array.from({ length: SLOTS }, () => this.groupRank.addChild(new SheepRankItem()));
        this.scroll.setPosition(50, 132, 860, 280);
        this.scroll.setRender(SheepRankItem, { kind: "horizontal", gap: 10 });
        // The list runs sideways, so vertical scrolling is switched off.
        this.scroll.scrollPolicyV = "off";
        this.group.addChild(this.scroll);
        // The index also picks the clip, shake0 to shake3, so the order of PLACES decides which
        // sheep stands where.
        for (const [i, [x, y]] of PLACES.entries()) {
            const sheep = new MovieClip(AssetDict.getFac("SEQ_SHEEP_SHAKE")?.clip(`shake${i}`) ?? null);
            sheep.position.set(x, y);
            sheep.play();
            this.group.addChild(sheep);
        }
        this.initDisplayTouch([this.btnStart, this.btnClose]);
    }

    initilize(ranking: readonly RankSheepData[]): void {
        const region = MarkProxy.instance.getValue(Counter.SHEEP_REGION);
        // Both are needed: a ranking without a chosen region stays hidden just like an empty one.
        const known = region > 0 && ranking.length > 0;
        const fits = ranking.length <= SLOTS;
        this.groupNone.visible = !known;
        // Slots and scroller exclude each other: 6 entries fill the slots, 7 go to the scroller.
        this.scroll.visible = known && !fits;
        for (const [i, slot] of this.slots.entries()) {
            slot.visible = known && fits && i < ranking.length;
            // Slot 3 stands at x 435; hidden slots go back to 0, so they do not stretch the group
            // to the right.
            slot.x = slot.visible ? STEP * i : 0;
            // Hidden slots keep their old data, which is not seen and is replaced before they show
            // again.
            if (slot.visible) slot.data = ranking[i];
        }
        // Copied because the ranking is readonly here, and the scroller gets an array of its own.
        if (this.scroll.visible) this.scroll.dataList = [...ranking];
        const name = ConfigGame.instance.getInfo(region, "region")?.name;
        // A rank of 0 is falsy and becomes dashes within the sentence; without a region the whole
        // text is just dashes.
        this.txtRank.textFlow =
            region > 0 ? Lang.load(LobbyText.SHEEP_TEAM_RANK, null, SheepProxy.instance.getRankNum(region) || "---", name ?? "") : "---";
        this.txtScore.textFlow = Lang.load(LobbyText.SHEEP_LAST_SCORE, null, MarkProxy.instance.getValue(Counter.SHEEP_SCORE));
    }
}
