/*
 * Shows the friendly camp's mana as a number and as the length of a bar. It redraws when
 * REFRESH_MANA is dispatched, not every frame, and listens from its construction until `destroy`.
 */
import type { Container } from "pixi.js";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Digits } from "../../engine/Digits";
import type { Image } from "../../engine/Image";
import { ConstRole } from "../ConstRole";
import { ManaManager } from "../manager/ManaManager";

/** Our camp's mana. */
export class ManaBar extends LayoutEUI {
    declare readonly txtMana: Digits;
    declare readonly imgMana: Image;

    constructor(x: number, y: number, parent: Container) {
        super("BATTLE_MANA_BAR");
        this.position.set(x, y);
        // Lets touches through to whatever lies beneath.
        this.eventMode = "none";
        parent.addChild(this);
        EventManager.addListener(EventName.REFRESH_MANA, this.refreshMana, this);
        // Fills the bar at once, without waiting for the first event.
        this.refreshMana();
    }

    refreshMana(): void {
        const { curMP, maxMP } = ManaManager.instance.getData(ConstRole.CAMP_FRIEND);
        // Mana can be a fraction: 7.5 of 10 reads 7/10, while the bar is scaled to 0.75.
        this.txtMana.text = `${Math.floor(curMP.v)}/${maxMP.v}`;
        // A maximum of 0 gives an empty bar instead of a division by zero.
        this.imgMana.scale.x = maxMP.v > 0 ? curMP.v / maxMP.v : 0;
    }

    override destroy(): void {
        EventManager.removeListener(EventName.REFRESH_MANA, this.refreshMana, this);
        super.destroy();
    }
}
