/*
 * Shows one rival as a figure with name, power and score value, and can be tapped. initData keeps
 * the rival in a public field, which the tap handler in DuelUI reads at the moment of the tap; one
 * handler thus serves every rival the item shows over time.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { HeroSkinMC } from "../../home/hero/HeroSkinMC";
import type { DuelRivalVO } from "../../model/duel/DuelRivalVO";

/** A rival of the day, or the stamp over one who is beaten. */
export class DuelRivalItem extends LayoutEUI {
    declare readonly txtName: Label;
    declare readonly imgTip: Image;
    declare readonly groupTop: Box;
    declare readonly txtBR: Label;
    declare readonly txtScore: Label;
    rival: DuelRivalVO | null = null;
    private readonly figure = new HeroSkinMC();

    constructor() {
        super("DUEL_RIVAL_ITEM");
        this.eventMode = "static";
        this.figure.position.set(50, 114);
        // the plumes of the tallest stay below the power
        this.figure.scale.set(0.85);
        this.addChildAt(this.figure, 1);
    }

    initData(rival: DuelRivalVO | null): void {
        // Set before the early return, so that a hidden item does not hold on to its former rival.
        this.rival = rival;
        this.visible = !!rival;
        if (!rival) return;
        this.figure.show(rival.skinID);
        this.txtName.text = rival.nickname;
        this.txtBR.text = String(rival.battleRate);
        this.txtScore.text = String(rival.value.v);
        // Exactly one of these two is visible: the stamp once the rival is finished, the top group
        // until then.
        this.imgTip.visible = rival.isFinish;
        this.groupTop.visible = !rival.isFinish;
    }
}
