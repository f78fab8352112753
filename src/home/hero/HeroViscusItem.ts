/*
 * Draws one stage as a numbered button with a line to the next stage and a marker for the
 * selection. `showData` takes the stage from its own data but the hero's progress from the open
 * hero window, so that window must exist and have a hero selected. The marker's visibility is
 * itself the stored selection.
 */
import { Graphics } from "pixi.js";
import { AssetDict } from "../../core/load/AssetDict";
import { AScrollItem } from "../../core/panel/AScrollItem";
import { MethodUtils } from "../../core/utils/MethodUtils";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import { Ink, shadeOf } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { MovieClip } from "../../engine/MovieClip";
import { setTouch } from "../../engine/Touch";
import type { ViscusData } from "../../model/lord/ViscusData";
import { HeroUI } from "./HeroUI";

/** A stage of the inner force, placed in a zigzag along the strip. */
export class HeroViscusItem extends AScrollItem<ViscusData> {
    declare readonly txtIndex: Label;
    declare readonly groupItem: Box;
    declare readonly imgBG: Image;
    private readonly link = new Graphics();
    private readonly marker = new MovieClip(AssetDict.getAni("SEQ_DIALOG_NEXT"));

    constructor() {
        super("HERO_VISCUS_ITEM");
        setTouch(this, "self");
        // At the bottom of the children, so the line runs behind the button.
        this.addChildAt(this.link, 0);
        this.marker.x = 25;
        this.addChild(this.marker);
    }

    protected override showData({ level }: ViscusData): void {
        const { list, level: learned } = HeroUI.shown!.vo.viscus;
        const stage = level.v;
        // Even stages sit low and odd ones high; the marker is flipped to match.
        const low = stage % 2 === 0;
        this.txtIndex.text = String(stage);
        this.groupItem.y = low ? 100 : 0;
        this.marker.y = low ? 85 : 65;
        this.marker.scale.y = low ? 1 : -1;
        // With 4 stages learned, 1 to 4 get DOWN, 5 gets UP and from 6 on DISABLE.
        const state = stage <= learned.v ? "DOWN" : stage === learned.v + 1 ? "UP" : "DISABLE";
        this.imgBG.source = `BTN_RADIO_${state}_png`;
        // Cleared before the early return, or an item reused for the last stage would keep its old
        // line.
        this.link.clear();
        if (stage >= list.length) return;
        this.link
            .moveTo(50, low ? 100 : 50)
            .lineTo(120, low ? 50 : 100)
            .stroke({ width: 8, color: shadeOf(stage <= learned.v ? Ink.good : Ink.quiet, "pure"), cap: "round" });
    }

    override get selected(): boolean {
        return this.marker.visible;
    }
    override set selected(on: boolean) {
        MethodUtils.mcVisible(this.marker, on);
    }
}
