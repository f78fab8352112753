/*
 * Shows the player's birds as a grid of five columns in which several can be selected. initilize
 * loads the birds from BirdProxy and locks OK, and each tap on a tile sets the button anew from
 * the current selection. The panel reads the selection through chosen.
 */
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SoundManager } from "../../core/sound/SoundManager";
import type { Button } from "../../engine/Button";
import { BirdProxy } from "../../model/bird/BirdProxy";
import type { BirdVO } from "../../model/bird/BirdVO";
import { BirdCookItem } from "./BirdCookItem";

export class BirdCookUI extends LayoutEUI {
    declare readonly btnOK: Button;
    private readonly scroll = new ListScroller<BirdVO>();

    constructor() {
        super("BIRD_COOK_UI");
        this.scroll.setPosition(205, 103, 560, 320);
        this.scroll.setRender(BirdCookItem, { kind: "tile", columns: 5, gap: 13 });
        this.scroll.list.chooseSeveral();
        this.scroll.list.on("itemTap", this.selectItem, this);
        this.addChild(this.scroll);
        this.initBtnTouch([this.btnOK]);
    }

    initilize(): void {
        // Copied so that the list does not work on the array that BirdProxy hands out.
        this.scroll.dataList = [...BirdProxy.instance.sortList];
        this.scroll.reset();
        this.btnOK.enabled = false;
    }

    get chosen(): BirdVO[] {
        return this.scroll.list.selectedItems;
    }

    /**
     * Works from the count and not from the tapped tile: 0 chosen birds lock the button, 1 or more
     * unlock it.
     */
    private selectItem(): void {
        this.btnOK.enabled = this.chosen.length > 0;
        SoundManager.audio.play("AUDIO_ADD");
    }
}
