/*
 * Lists the chests of the arena in a vertical scroller beneath the number of wins today. The
 * constructor sets up the scroller and its row class once, and initilize supplies the data from
 * DuelBoxProxy on each opening.
 */
import { Lang } from "../../config/Lang";
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { DuelBoxProxy } from "../../model/duel/DuelBoxProxy";
import type { DuelBoxVO } from "../../model/duel/DuelBoxVO";
import { DuelBoxItem } from "./DuelBoxItem";
import { DuelText } from "./DuelText";

export class DuelBoxUI extends LayoutEUI {
    declare readonly btnClose: Image;
    declare readonly txtWin: Label;
    readonly scroll = new ListScroller<DuelBoxVO>();

    constructor() {
        super("DUEL_BOX_UI");
        this.scroll.setPosition(262, 144, 440, 350);
        this.scroll.setRender(DuelBoxItem, { kind: "vertical", gap: 5 });
        this.addChild(this.scroll);
        this.initDisplayTouch([this.btnClose]);
    }

    initilize(): void {
        const { list, markWin } = DuelBoxProxy.instance;
        this.txtWin.text = Lang.load(DuelText.WINS_TODAY, null, markWin.cur.v);
        this.scroll.dataList = list;
        // The reset comes after the new data; a claim in DuelBoxPanel uses refresh instead.
        this.scroll.reset();
    }
}
