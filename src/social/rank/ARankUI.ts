/*
 * Draws the common face of a leaderboard: the list of rows, the line with the player's own rank
 * and value, and the reward box. Subclasses supply only a skin, a row class, a reward counter and
 * a text. RankChildPanel calls initilize whenever it shows a reply, and showGet again once the
 * reward is taken.
 */
import { CommonText } from "../../config/CommonText";
import type { Counter } from "../../config/ids/Counter";
import { Lang } from "../../config/Lang";
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { TextID } from "../../core/texts";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { MarkProxy } from "../../model/mark/MarkProxy";
import type { MarkVO } from "../../model/mark/MarkVO";
import type { RankData } from "../../net/req/rank/RankData";
import { RankProxy } from "../../net/req/rank/RankProxy";
import type { ARankItem } from "./ARankItem";

/** A leaderboard with the player's own rank, and the box with its daily reward. */
export abstract class ARankUI extends LayoutEUI {
    /**
     * Declared only for the types: the super constructor has already filled these, and a real
     * field would reset them to undefined.
     */
    declare readonly txtMine: Label;
    declare readonly btnGet: Image;
    declare readonly imgDot: Image;
    declare readonly btnReward: Image;
    readonly markVO: MarkVO;
    private readonly scroll = new ListScroller<RankData>();

    constructor(
        skin: string,
        item: new () => ARankItem,
        mark: Counter,
        private readonly mine: TextID,
    ) {
        super(skin);
        this.markVO = MarkProxy.instance.row(mark);
        this.scroll.setPosition(5, 62, 720, 290);
        this.scroll.setRender(item, { kind: "vertical", gap: 5 });
        this.addChild(this.scroll);
        this.initDisplayTouch([this.btnGet, this.btnReward]);
    }

    initilize(rows: RankData[], rank: number, own: number): void {
        this.scroll.dataList = rows;
        this.scroll.reset();
        this.txtMine.textFlow = Lang.load(this.mine, null, rank > 0 ? rank : Lang.load(CommonText.UNRANKED), own);
        // Must be set before showGet, which reads it for the dot. At rank 0 both box and dot stay
        // hidden.
        this.btnGet.visible = rank > 0;
        this.showGet();
    }

    showGet(): void {
        const taken = this.markVO.isFinish;
        const open = RankProxy.instance.isRewardTime;
        this.imgDot.visible = this.btnGet.visible && open && !taken;
        this.btnGet.source = taken ? "IMG_BOX_OPEN_png" : "IMG_BOX_CLOSE_png";
        // Grey only while waiting for the reward time; a box already taken stays coloured and
        // open.
        FilterUtils.gray(this.btnGet, !open && !taken);
    }
}
