/*
 * Adds a name above the hero's body and, when his data has one, a grail that trails behind him.
 * The name is a child of `main` and moves with it, while the grail lies in the front layer and has
 * to be moved and destroyed separately.
 */
import { Ink } from "../../engine/inks";
import { Label } from "../../engine/Label";
import { BattleManager } from "../BattleManager";
import { ConstRole } from "../ConstRole";
import { BattleHeroVO } from "../vo/BattleHeroVO";
import type { BattleVO } from "../vo/BattleVO";
import { BaseRoleView } from "./BaseRoleView";
import { GrailView } from "./GrailView";

/** A hero's look: with his name, and his grail behind him. */
export class BaseHeroView extends BaseRoleView {
    txtName!: Label;
    /**
     * Filled in `initilize`, as `layout` runs inside the base constructor, before this line sets
     * null.
     */
    private grail: GrailView | null = null;

    protected override layout(): void {
        super.layout();
        this.txtName = new Label("", { size: 12, edge: 1.5, outline: "#000000" });
        this.txtName.align = "center";
        this.txtName.width = 60;
        // 30 is half the label's width, which centres the name over the unit.
        this.txtName.pivot.set(30, 14);
        this.txtName.eventMode = "none";
        this.main.addChild(this.txtName);
    }

    override initilize(vo: BattleVO): void {
        super.initilize(vo);
        this.txtName.textColor = this._owner.camp === ConstRole.CAMP_FRIEND ? Ink.blue : Ink.lack;
        this.txtName.text = vo.baseInfo.name;
        this.txtName.y = -this.height;
        const grailVO = vo instanceof BattleHeroVO ? vo.heroVO.grailVO : null;
        if (!grailVO) return;
        this.grail = new GrailView(grailVO);
        this.grail.visible = false;
        BattleManager.instance.layer.front.addChild(this.grail);
    }

    override update(): void {
        super.update();
        const { grail } = this;
        if (!grail) return;
        grail.update();
        // The first update jumps straight to the place beside the hero; later ones cover 5% of the
        // gap, so 100 away becomes 95, then 90.25.
        const pace = grail.visible ? 0.05 : 1;
        grail.x += pace * (this.x - this.scale * this.width * 0.5 - grail.x);
        grail.y += pace * (this.y - 0.8 * this.height - grail.y);
        grail.visible = true;
    }

    protected override updateBarPosY(): void {
        // Lifts the bar above the name as well.
        this.headBar.y = this.y - this.height - NAME_HEIGHT - 5;
    }

    override get viewHeight(): number {
        return super.viewHeight + NAME_HEIGHT;
    }

    override setExtraVisible(visible: boolean): void {
        super.setExtraVisible(visible);
        this.txtName.visible = visible;
    }

    override destroy(): void {
        super.destroy();
        this.grail?.destroy();
    }
}

const NAME_HEIGHT = 14;
