import type { Good } from "../config/ids/Good";
import { LayoutEUI } from "../core/panel/LayoutEUI";
import type { Box } from "../engine/Box";
import type { Button } from "../engine/Button";
import type { Label } from "../engine/Label";
import type { NeedVO } from "../model/good/NeedVO";
import { NeedGroup } from "../ui/items/NeedGroup";
import { StoneItem } from "../ui/items/StoneItem";

export interface Step {
    /** Chance of success in percent. */
    rate: number;
    needList: NeedVO[];
}

/** The next step of something that grows: its chance, the stones that raise it, and its costs. */
export abstract class StepUI<T> extends LayoutEUI {
    declare readonly btnOK: Button;
    declare readonly txtRate: Label;
    declare readonly groupMax: Box;

    vo!: T;
    /** The next step; null at the highest. */
    info: Step | null = null;
    stoneItem!: StoneItem;
    protected needs!: NeedGroup;

    protected abstract get nextStep(): Step | null;

    initilize(vo: T): void {
        this.vo = vo;
        this.refresh();
    }

    refresh(): void {
        const info = this.nextStep;
        this.info = info;
        this.groupMax.visible = !info;
        this.txtRate.visible = this.btnOK.visible = !!info;
        if (info) {
            this.stoneItem.initilize(info.rate);
            this.needs.show(info.needList);
        } else {
            this.stoneItem.handleFinish();
            this.needs.setNull();
        }
    }

    /** In percent with the stones put in. */
    get chance(): number {
        return this.stoneItem.countRate();
    }

    /** Adds the slots for costs and stones to the button's parent, so that they are hidden with the button. */
    protected addSlots(y: number, costs: { count: number; x: number; gap: number }, stone: { good: Good; x: number }): void {
        const holder = this.btnOK.parent!;
        this.needs = new NeedGroup(costs.count, costs.x, y, costs.gap, 1, false, holder);
        this.needs.hide = true;
        this.stoneItem = new StoneItem(stone.good, this.txtRate);
        this.stoneItem.position.set(stone.x, y);
        holder.addChild(this.stoneItem);
        this.initBtnTouch([this.btnOK]);
    }
}
