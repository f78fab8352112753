/*
 * Shows one errand at the place given by its index, or hides itself when there is none. initData
 * ties an errand to the item and draws it at once; refresh redraws only the progress of that
 * errand and can let the bar grow.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";
import { Tween } from "../../engine/Tween";
import type { GenVO } from "../../model/town/GenVO";

/** An errand on the board and how far it is done. */
export class GenItem extends LayoutEUI {
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;
    declare readonly imgFinish: Image;
    declare readonly groupBar: Box;
    declare readonly txtNum: Label;
    declare readonly imgBar: Image;
    vo: GenVO | null = null;

    constructor(private readonly index: number) {
        super("GEN_ITEM");
        setTouch(this, "self");
    }

    initData(task: GenVO | null): void {
        this.vo = task;
        this.visible = !!task;
        // Places are 240 apart, so index 2 stands at x 480.
        this.x = task ? GAP * this.index : 0;
        if (!task) return;
        this.imgIcon.source = task.baseInfo.icon;
        this.txtName.text = task.baseInfo.name;
        this.refresh(false);
    }

    refresh(animated: boolean): void {
        if (!this.vo) return;
        const { curComplete, curNum, totalNum } = this.vo;
        this.imgFinish.visible = curComplete;
        this.groupBar.visible = !curComplete;
        // Capped at the total: 12 of 10 shows as 10/10 with a full bar instead of one that runs
        // past its end.
        const done = Math.min(curNum.v, totalNum);
        this.txtNum.text = `${done}/${totalNum}`;
        // A tween still running from an earlier refresh would go on changing scaleX and overwrite
        // the new value, so it is removed in both cases.
        Tween.removeTweens(this.imgBar);
        if (animated) Tween.get(this.imgBar).to({ scaleX: done / totalNum }, 500);
        else this.imgBar.scale.x = done / totalNum;
    }
}

/**
 * Declared below the class but read only when initData runs, after the module has been evaluated.
 */
const GAP = 240;
