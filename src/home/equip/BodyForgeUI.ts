/*
 * Shows the forge level of a slot and either the parts for the next attempt or the hero level that
 * is still missing. The next step is looked up from the slot's current level each time, so a
 * refresh after a successful attempt moves the page on by itself.
 */
import { ConfigGame } from "../../config/ConfigGame";
import type { ForgeInforVO } from "../../config/goods/ForgeInforVO";
import { Good } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
import type { Box } from "../../engine/Box";
import type { Label } from "../../engine/Label";
import type { HeroBodyVO } from "../../model/hero/HeroBodyVO";
import { StepUI } from "../StepUI";
import { EquipText } from "./EquipText";

/** How far a slot is forged, and what the next level takes. */
export class BodyForgeUI extends StepUI<HeroBodyVO> {
    declare readonly txtLevel: Label;
    declare readonly txtLimit: Label;
    /** All that an attempt needs; closed to heroes below the level. */
    declare readonly groupFunc: Box;

    constructor() {
        super("BODY_FORGE_UI");
        this.addSlots(228, { count: 2, x: 336, gap: 106 }, { good: Good.FORGE_STONE, x: 547 });
    }

    protected get nextStep(): ForgeInforVO | null {
        // A slot at level 3 takes the row of level 4. Past the last row there is no next step,
        // which is null.
        return ConfigGame.instance.bodyForge.find(row => row.level === this.vo.forge.v + 1) ?? null;
    }

    override refresh(): void {
        super.refresh();
        const { forge, owner } = this.vo;
        // With no next step the limit is 0, so the notice about the hero's level stays hidden.
        const limit = this.nextStep?.limitLevel ?? 0;
        // The number of rows serves as the highest level: with 10 rows, level 3 reads 3/10.
        this.txtLevel.text = Lang.load(EquipText.FORGE_LEVEL, null, `${forge.v}/${ConfigGame.instance.bodyForge.length}`);
        this.txtLimit.text = Lang.load(EquipText.FORGE_HERO_LEVEL, null, limit);
        // A hero exactly at the limit may forge. The notice and the group are never shown
        // together.
        this.txtLimit.visible = owner.level.v < limit;
        this.groupFunc.visible = !this.txtLimit.visible;
    }
}
