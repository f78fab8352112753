/*
 * Shows the hero's silk slots above a scrolling list of the silks in the bag. initilize stores the
 * hero and resets the scroll; refresh then redraws both halves from the hero and the bag, and can
 * be called again after a silk is used without that reset. Taps on the slots leave as "selectItem"
 * events with the slot as data.
 */
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import { Fjz_BagManager } from "./Fjz_BagManager";
import { Fjz_SilkTopItem } from "./Fjz_SilkTopItem";
import { FjzSilkItem } from "./FjzSilkItem";
import { newGoodList } from "./newGoodList";
import { TD_Hero } from "./TD_Hero";

export class FjzSilkUI extends LayoutEUI {
    declare readonly groupTop: Box;
    declare readonly groupNone: Box;
    declare readonly btnClose: Image;
    readonly scroll = newGoodList(FjzSilkItem, 203, 280);
    private readonly slots: Fjz_SilkTopItem[];
    private hero!: TD_Hero;

    constructor() {
        super("FJZ_SILK_UI");
        this.addChild(this.scroll);
        this.slots = this.defaultItems(TD_Hero.MOST_SILKS);
        this.initDisplayTouch([this.btnClose]);
    }

    private defaultItems(count: number): Fjz_SilkTopItem[] {
        return Array.from({ length: count }, (_, i) => {
            const slot = new Fjz_SilkTopItem();
            slot.x = 99 * i;
            // The slot itself is sent, so the receiver can read the silk from its data.
            slot.on("pointertap", () => EventManager.dispatchPanelEvent(this, "selectItem", slot));
            return this.groupTop.addChild(slot);
        });
    }

    initilize(hero: TD_Hero): void {
        this.hero = hero;
        this.scroll.reset();
        this.refresh();
    }

    refresh(): void {
        const { numSilk, silkList } = this.hero;
        this.slots.forEach((slot, i) => {
            slot.visible = i < numSilk.v;
            // Slots beyond the equipped silks get null, which also clears what an earlier hero
            // left there.
            slot.initData(silkList[i] ?? null);
        });
        const { silks } = Fjz_BagManager.instance;
        // The getter filters the bag into a new array, so the list has to be given it again after
        // a change.
        this.scroll.dataList = silks;
        // Shown in place of an empty list.
        this.groupNone.visible = !silks.length;
    }
}
