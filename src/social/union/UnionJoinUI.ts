/*
 * Shows the guilds on offer, or a notice when there are none, with buttons for searching, founding
 * and drawing another list. Each initilize replaces the whole list and resets the scroller. The
 * scroller is public because the panel refreshes it in place after an application.
 */
import { Lang } from "../../config/Lang";
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { RankUnionData } from "../../model/union/RankUnionData";
import { StringTip } from "../../ui/tips/StringTip";
import { UnionJoinItem } from "./UnionJoinItem";
import { UnionText } from "./UnionText";

/** Length of a full list: only then can the server have more guilds. */
const FULL = 10;

export class UnionJoinUI extends LayoutEUI {
    declare readonly groupNone: Box;
    declare readonly btnRand: Box;
    declare readonly tipBR: Image;
    declare readonly btnClose: Image;
    declare readonly btnSearch: Box;
    declare readonly btnCreate: Box;
    readonly scroll = new ListScroller<RankUnionData>();

    constructor() {
        super("UNION_JOIN_UI");
        this.scroll.setPosition(90, 124, 780, 310);
        this.scroll.setRender(UnionJoinItem, { kind: "vertical", gap: 5 });
        this.addChild(this.scroll);
        StringTip.create(this.tipBR, Lang.load(UnionText.POWER_HELP));
        this.initDisplayTouch([this.btnClose, this.btnRand, this.btnSearch, this.btnCreate]);
    }

    initilize(guilds: RankUnionData[]): void {
        this.scroll.dataList = guilds;
        this.scroll.reset();
        // The list and the notice are opposites: an empty array hides the scroller and shows
        // groupNone.
        this.scroll.visible = guilds.length > 0;
        this.groupNone.visible = !this.scroll.visible;
        // Ten guilds show the button, nine hide it.
        this.btnRand.visible = guilds.length >= FULL;
    }
}
