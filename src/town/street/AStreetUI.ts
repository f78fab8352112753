/*
 * Lays out a street from a skin and a street number: the close button, plus a group of people that
 * is centred, 20 off the middle vertically.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import { place } from "../../engine/Place";
import { NpcGroup } from "./NpcGroup";

export abstract class AStreetUI extends LayoutEUI {
    declare readonly btnClose: Image;
    readonly npcGroup: NpcGroup;

    constructor(skin: string, street: number) {
        super(skin, true);
        this.npcGroup = this.addChild(new NpcGroup(street));
        place(this.npcGroup, { centerX: 0, centerY: 20 });
        this.initDisplayTouch([this.btnClose]);
    }
}
