import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";
import type { TextInput } from "../../engine/TextInput";
import type { RankData } from "../../net/req/rank/RankData";
import { GmRankItem } from "./GmRankItem";

export class GmRankUI extends LayoutEUI {
    declare readonly txtID: TextInput;
    declare readonly btnRead: Button;
    declare readonly btnClose: Button;
    readonly scroll = new ListScroller<RankData>();

    constructor() {
        super("GM_RANK_UI");
        this.scroll.setPosition(35, 160, 890, 300);
        this.scroll.setRender(GmRankItem, { kind: "tile", columns: 2, gap: 20, rowGap: 5 });
        this.addChild(this.scroll);
        this.initBtnTouch([this.btnRead, this.btnClose]);
    }
}
