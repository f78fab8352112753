/*
 * Holds what hero and good lots share: the caption, the group with the result, and the lucky clip.
 * The caption depends on a static flag, so isToken has to be set before initData runs. The result
 * panel makes the group visible later.
 */
import { Lang } from "../../config/Lang";
import { AssetDict } from "../../core/load/AssetDict";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { MovieClip } from "../../engine/MovieClip";
import { single } from "../../engine/single";
import type { DivineReward } from "../../model/town/DivineChouHandler";
import { DivineText } from "./DivineText";

/**
 * Holds the flag for both static accessors, which reach it through single(Told).
 */
class Told {
    isToken = true;
}

/** A drawn lot, whose result is hidden at first. */
export abstract class DivineResultItem<T extends DivineReward = DivineReward> extends LayoutEUI {
    declare readonly txtLabel: Label;
    declare readonly group: Box;
    declare readonly imgIcon: Image;
    declare readonly imgKuang: Image;
    declare readonly txtName: Label;

    constructor(skin: string) {
        super(skin, false, 30, 200);
        this.group.visible = false;
        this.eventMode = "none";
    }

    /** Whether the next results come from hexagrams instead of draws. */
    static get isToken(): boolean {
        return single(Told).isToken;
    }
    static set isToken(on: boolean) {
        single(Told).isToken = on;
    }

    /**
     * Sets the caption alone; subclasses call this first and then fill in their own result.
     */
    initData(_result: T): void {
        this.txtLabel.text = Lang.load(DivineResultItem.isToken ? DivineText.TELL_FORTUNE : DivineText.DRAW_LOTS);
    }

    showLucky(): void {
        const clip = new MovieClip(AssetDict.getAni("SEQ_DIVINE_LUCKY"));
        clip.position.set(30, 368);
        clip.play();
        // As a child of the hidden group, the clip stays unseen until the reveal and so does not
        // give the luck away.
        this.group.addChild(clip);
    }
}
