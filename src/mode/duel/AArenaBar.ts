/*
 * Adds up the current health of a camp and shows it as a bar, a percentage and a number. initilize
 * sets the name and the starting total, and update then redraws when the sum has changed. The
 * share in hpPer is what the fight compares when time runs out.
 */
import { CampManager } from "../../battle/manager/CampManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { snum } from "../../core/snum";
import type { Digits } from "../../engine/Digits";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";

/** The health bar of one side. */
export abstract class AArenaBar extends LayoutEUI {
    declare readonly txtName: Label;
    declare readonly imgHP: Image;
    declare readonly txtPer: Digits;
    declare readonly txtHP: Digits;
    /** From 0 to 1, rounded to two decimals: smaller differences do not decide a fight. */
    readonly hpPer = new snum(1);
    private total = 0;
    /**
     * No sum of health equals -1, so the first update draws even for an empty camp.
     */
    private shown = -1;

    constructor(
        skin: string,
        protected readonly camp: number,
    ) {
        super(skin);
    }

    initilize(name: string): void {
        this.txtName.text = name;
        this.total = 0;
        for (const { vo } of CampManager.instance.getList(this.camp)) this.total += vo.maxHP.v;
        this.update();
    }

    /** The total grows when units join during the fight. */
    update(): void {
        const units = CampManager.instance.getList(this.camp);
        let sum = 0;
        for (let i = 0; i < units.length; i++) sum += units[i].vo.curHP.v;
        if (sum === this.shown) return;
        this.shown = sum;
        this.total = Math.max(this.total, sum);
        // An empty camp has a total of 0 and gets the share 0 instead of a division by zero.
        const share = this.total ? sum / this.total : 0;
        this.hpPer.setv(share);
        this.imgHP.scale.x = share;
        // Rounded up, so a side with 0.4% left shows 1%, not 0%.
        this.txtPer.text = `${Math.ceil(100 * share)}%`;
        this.txtHP.text = String(Math.floor(sum));
    }
}
