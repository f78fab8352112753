/*
 * Lists the given gems in the order they come and enables btnOK only while one is selected.
 * GemChoosePanel reads selectGem to learn which.
 */
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { GoodVO } from "../../model/good/GoodVO";
import { GemChooseItem } from "./GemChooseItem";

/** The player's gems that fit. */
export class GemChooseUI extends LayoutEUI {
    declare readonly groupNone: Box;
    declare readonly btnOK: Button;
    private readonly scroll = new ListScroller<GoodVO>();

    constructor() {
        super("GEM_CHOOSE_UI");
        this.scroll.setPosition(230, 116, 500, 300);
        this.scroll.setRender(GemChooseItem, { kind: "vertical", gap: 5 });
        this.scroll.list.on("change", this.refreshOK, this);
        this.addChild(this.scroll);
        this.initBtnTouch([this.btnOK]);
    }

    initilize(gems: GoodVO[]): void {
        this.scroll.dataList = gems;
        this.scroll.reset();
        this.groupNone.visible = !gems.length;
        // Also called by hand, because a new list need not fire a change, and btnOK could keep its
        // state from the last opening.
        this.refreshOK();
    }

    /**
     * null while nothing is selected, which both btnOK and the panel's check rely on.
     */
    get selectGem(): GoodVO | null {
        return this.scroll.list.selectedItem;
    }

    private refreshOK(): void {
        this.btnOK.enabled = !!this.selectGem;
    }
}
