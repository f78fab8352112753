/*
 * Shows the grail a hero carries, with its icon, frame and level, or a label and a plain frame
 * when there is none.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";
import type { GrailVO } from "../../model/grail/GrailVO";

/** The place of a hero's grail. */
export class HeroGrailItem extends LayoutEUI {
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtLabel: Label;
    declare readonly txtLevel: Label;

    constructor() {
        super("HERO_GRAIL_ITEM", false, 35, 35);
        // HeroPanel.onPanel branches on this name, so both must change together.
        this.label = "btnGrail";
        setTouch(this, "self");
    }

    initData(grail: GrailVO | null): void {
        this.txtLabel.visible = !grail;
        this.imgIcon.visible = !!grail;
        // A grail at level 0 shows no number rather than "+0"; level 3 gives "+3".
        this.txtLevel.visible = !!grail && grail.level.v > 0;
        this.imgKuang.source = grail?.baseInfo.iconKuang ?? "GOOD_COLOR_KUANG0_png";
        if (!grail) return;
        this.imgIcon.source = grail.baseInfo.icon;
        this.txtLevel.text = `+${grail.level.v}`;
    }
}
