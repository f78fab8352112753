/*
 * Shows one gem socket as closed, empty or filled, with the text of the action that a touch would
 * start. It changes nothing itself: the touch is passed on with the item, and the panel alters the
 * socket and then calls refresh to show the new state.
 */
import type { Container } from "pixi.js";
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { BodyGemVO } from "../../model/hero/BodyGemVO";
import { EquipText } from "./EquipText";

/** A gem socket, and what a touch does with it. */
export class BodyGemItem extends LayoutEUI {
    declare readonly btnFunc: Box;
    declare readonly imgLock: Image;
    declare readonly imgIcon: Image;
    declare readonly txtFunc: Label;
    data!: BodyGemVO;

    constructor() {
        super("BODY_GEM_ITEM");
        this.initDisplayTouch([this.btnFunc]);
    }

    initilize(socket: BodyGemVO): void {
        this.data = socket;
        this.refresh();
    }

    protected override onDown(part: Container): void {
        // Sent in the name of the parent view, so the item must have been added to one. The item
        // goes along as data, which tells the panel which of the sockets was meant.
        EventManager.dispatchPanelEvent(this.parent!, part.label, this);
    }

    refresh(): void {
        const { isOpen, hasGem, baseInfo } = this.data;
        this.imgLock.visible = !isOpen;
        this.imgIcon.visible = hasGem;
        // A socket without a gem may have no baseInfo. The old icon then stays in the image, but
        // it is hidden.
        if (hasGem) this.imgIcon.source = baseInfo!.icon;
        // The gem is checked first, then whether the socket is open; the panel chooses its action
        // in the same order.
        this.txtFunc.text = Lang.load(hasGem ? EquipText.TAKE_GEM : isOpen ? EquipText.PUT_GEM : EquipText.OPEN_SOCKET);
    }
}
