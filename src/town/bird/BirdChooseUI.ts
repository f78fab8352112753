/*
 * Shows birds in a vertical list with an OK and a close button. initilize loads the list and locks
 * OK, a change of selection unlocks it, and the panel then reads the result from chosen.
 */
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { BirdVO } from "../../model/bird/BirdVO";
import { BirdChooseItem } from "./BirdChooseItem";

export class BirdChooseUI extends LayoutEUI {
    declare readonly groupNone: Box;
    declare readonly btnOK: Button;
    declare readonly btnClose: Image;
    private readonly scroll = new ListScroller<BirdVO>();

    constructor() {
        super("BIRD_CHOOSE_UI");
        this.scroll.setPosition(210, 116, 540, 300);
        this.scroll.setRender(BirdChooseItem, { kind: "vertical", gap: 10 });
        this.scroll.list.on("change", this.selectItem, this);
        this.addChild(this.scroll);
        this.initBtnTouch([this.btnOK]);
        this.initDisplayTouch([this.btnClose]);
    }

    initilize(birds: readonly BirdVO[]): void {
        // The list works on its own copy, so the caller's readonly array is neither reordered nor
        // changed through it.
        this.scroll.dataList = [...birds];
        this.scroll.reset();
        this.groupNone.visible = !birds.length;
        // OK is locked again at each filling, as an earlier use of the window may have left it
        // enabled.
        this.btnOK.enabled = false;
    }

    refresh(): void {
        this.scroll.refresh(true);
    }

    /**
     * Null while no row is selected; the lock on btnOK keeps the panel from confirming in that
     * state.
     */
    get chosen(): BirdVO | null {
        return this.scroll.list.selectedItem;
    }

    private selectItem(): void {
        this.btnOK.enabled = true;
    }
}
