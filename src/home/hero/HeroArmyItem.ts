/*
 * Draws one training of a troop, with an arrow when it can be upgraded. showData sets all the
 * parts that depend on the training, so an item can take another one without keeping traces of the
 * last. Whether it is selected does not come from the training but is set from outside.
 */
import { AssetDict } from "../../core/load/AssetDict";
import { AScrollItem } from "../../core/panel/AScrollItem";
import { FilterUtils } from "../../core/utils/FilterUtils";
import { MethodUtils } from "../../core/utils/MethodUtils";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { MovieClip } from "../../engine/MovieClip";
import { setTouch } from "../../engine/Touch";
import type { TrainVO } from "../../model/army/TrainVO";

/** One thing that a troop can be taught. */
export class HeroArmyItem extends AScrollItem<TrainVO> {
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;
    declare readonly txtLevel: Label;
    private readonly arrow = new MovieClip(AssetDict.getAni("SEQ_UPGRADE_ARROW"));

    constructor() {
        super("HERO_ARMY_ITEM");
        setTouch(this, "self");
        this.arrow.position.set(14, 18);
        this.addChild(this.arrow);
    }

    protected override showData(train: TrainVO): void {
        const level = train.level.v;
        this.imgIcon.source = train.icon;
        // Called at any level, with the condition as a flag, so that an icon loses its gray once
        // the level rises above 0.
        FilterUtils.gray(this.imgIcon, level === 0);
        this.txtName.text = train.name;
        this.txtName.textColor = train.isSkill ? Ink.good : Ink.plain;
        // Hides the label at level 0, where it would read "+0"; level 3 reads "+3".
        this.txtLevel.visible = level > 0;
        this.txtLevel.text = `+${level}`;
        MethodUtils.mcVisible(this.arrow, train.canUpgrade);
    }

    /**
     * The visibility of the frame is itself the stored state, so what is seen and what is answered
     * cannot differ.
     */
    override get selected(): boolean {
        return this.imgKuang.visible;
    }
    override set selected(on: boolean) {
        this.imgKuang.visible = on;
    }
}
