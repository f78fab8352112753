/*
 * Draws the home screen: a fixed grid of slots, the clock and a mask that fades away when the
 * phone lights up. The slots are made once and refilled from the current app list by initilize. A
 * tap on a slot is sent on as a selectItem panel event with the slot itself, from which the owning
 * panel reads the app.
 */
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { TimeData } from "../../core/utils/TimeData";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { Tween } from "../../engine/Tween";
import { PhoneProxy } from "../../model/phone/PhoneProxy";
import { PhoneItem } from "./PhoneItem";
import { PhoneText } from "./PhoneText";

/**
 * The grid does not grow: apps past this number get no slot.
 */
const SLOTS = 15;
const COLUMNS = 5;

/** The phone with its apps on the screen. */
export class PhoneUI extends LayoutEUI {
    declare readonly group: Box;
    declare readonly imgMask: Image;
    declare readonly txtTime: Label;
    declare readonly btnClose: Image;
    private readonly slots: PhoneItem[];

    constructor() {
        super("PHONE_UI");
        this.slots = Array.from({ length: SLOTS }, (_, i) => {
            const slot = new PhoneItem();
            // Fills row by row. Slot 7 is in column 2 of row 1, which gives x = 158 * 2 + 35 = 351
            // and y = 145 + 60 = 205.
            slot.position.set(158 * (i % COLUMNS) + 35, 145 * Math.floor(i / COLUMNS) + 60);
            slot.on("pointertap", () => EventManager.dispatchPanelEvent(this, "selectItem", slot));
            return this.group.addChild(slot);
        });
        this.initDisplayTouch([this.btnClose]);
    }

    /** The screen lights up with the apps that there are now. */
    initilize(): void {
        const apps = PhoneProxy.instance.curlist;
        // Slots beyond the end of the app list get null and hide themselves.
        for (const [i, slot] of this.slots.entries()) slot.data = apps[i] ?? null;
        // A fade left over from a quick reopening would go on changing the mask, and its callback
        // would hide it too early.
        Tween.removeTweens(this.imgMask);
        this.imgMask.visible = true;
        this.imgMask.alpha = 1;
        Tween.get(this.imgMask)
            .to({ alpha: 0 }, 800)
            .call(() => {
                // Once transparent, the mask is taken out of view altogether; initilize brings it
                // back.
                this.imgMask.visible = false;
            });
    }

    showTime({ hour, minute }: TimeData): void {
        const time = [hour, minute].map(TxtUtils.addTimeZero).join(":");
        this.txtTime.text = Lang.load(hour <= 12 ? PhoneText.MORNING : PhoneText.AFTERNOON, null, time);
    }

    refreshTip(): void {
        // Renews the dots alone; icons and names stay as initilize set them.
        for (const slot of this.slots) if (slot.data) slot.refresh();
    }

    /** Hides the icons, as an open app covers them. */
    setItemVisible(on: boolean): void {
        // Empty slots are passed over, as switching them on would show slots that have no app.
        for (const slot of this.slots) if (slot.data) slot.visible = on;
    }

    override destroy(): void {
        // Stops a running fade first, so that it does not write to a mask that has been destroyed.
        Tween.removeTweens(this.imgMask);
        super.destroy();
    }
}
