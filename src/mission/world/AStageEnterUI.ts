/*
 * Presents one stage before the fight. `initilize` sets what stays fixed for the stage, then calls
 * `refresh` for stars, energy, rewards and the sweep button, which can also be called alone after
 * a change. The view is reused from stage to stage, so each branch sets both visible and hidden
 * parts. Subclasses supply the scrollers and the label for the conditions, as their layouts
 * differ.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import type { Scroller } from "../../engine/Scroller";
import type { StageVO } from "../../model/campaign/StageVO";
import { LordProxy } from "../../model/lord/LordProxy";
import { DropGroup } from "../../ui/items/DropGroup";
import { EnemyStrip } from "./EnemyStrip";

const DROPS = 10;

/** Enemies, rewards, star conditions and cost of a battle of the map. */
export abstract class AStageEnterUI<Stage extends StageVO = StageVO> extends LayoutEUI {
    declare readonly txtName: Label;
    declare readonly txtDanger: Label;
    declare readonly txtEnergy: Label;
    declare readonly groupEnemy: Box;
    declare readonly groupDrop: Box;
    declare readonly groupNone: Box;
    declare readonly imgStar0: Image;
    declare readonly imgStar1: Image;
    declare readonly imgStar2: Image;
    declare readonly btnClose: Button;
    declare readonly btnEnter: Button;
    declare readonly btnSD: Button;

    /**
     * Unset until `initilize`, which has to run before `refresh`.
     */
    vo!: Stage;
    private readonly _enemies: EnemyStrip;
    private readonly _drops: DropGroup;

    constructor(skin: string) {
        super(skin);
        this.initBtnTouch([this.btnClose, this.btnEnter, this.btnSD]);
        this._enemies = new EnemyStrip(this.groupEnemy);
        this._drops = new DropGroup(DROPS, 0, 0, 90, 1, false, this.groupDrop);
        this._drops.isHide = true;
    }

    protected abstract get scrollers(): readonly Scroller[];
    /** The label for the star conditions. */
    protected abstract get conditions(): Label;

    initilize(stage: Stage): void {
        this.vo = stage;
        // A stage can keep its danger flag after it is won, so the victory is tested too.
        this.txtDanger.visible = stage.isDanger && !stage.isComplete;
        this.txtName.text = stage.baseInfo.name;
        for (const scroller of this.scrollers) {
            // Stopped first, or a scroll still running from the last stage could move the list
            // away from the top again.
            scroller.stopAnimation();
            scroller.scrollH = 0;
        }
        this._enemies.show(stage.baseInfo.attArr);
        this.refresh();
    }

    /** Refreshes what battles and sweeps change. */
    refresh(): void {
        const { isLarge, starNum, starStr, energy } = this.vo;
        if (isLarge) this.showLarge();
        else this.showMini();
        [this.imgStar0, this.imgStar1, this.imgStar2].forEach((star, index) => {
            // With 2 stars, indexes 0 and 1 are lit and index 2 stays dark.
            star.source = starNum.v > index ? "LABEL_STAR_png" : "LABEL_STAR_BG_png";
        });
        this.conditions.textFlow = starStr;
        this.txtEnergy.text = `×${energy}`;
        // Warns by colour when the lord has less energy than the battle costs; an equal amount is
        // enough.
        this.txtEnergy.textColor = LordProxy.instance.curEnergy.v < energy ? Ink.bad : Ink.energy;
    }

    showMini(): void {
        this.groupNone.visible = true;
        // Clears the rewards of the stage shown before, which would otherwise remain in the reused
        // group.
        this._drops.setNull();
        this.btnSD.visible = false;
    }

    showLarge(): void {
        this.groupNone.visible = false;
        // A large stage must have drop information; the assertion does not check it at run time.
        this._drops.show(this.vo.baseInfo.dropInfo!);
        // Sweeping needs a victory and the full star condition, so the button can appear on a
        // refresh after the battle.
        this.btnSD.visible = this.vo.isComplete && this.vo.starFinish;
    }
}
