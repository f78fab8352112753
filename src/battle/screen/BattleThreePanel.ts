/*
 * Builds the three-hero bar in its constructor and adds itself to the frame layer at the bottom
 * centre. Heroes, items and talents are separate groups, all visible at once, so there are no tabs
 * to switch. update() drives the three groups, and leaving the stage destroys them.
 */
import { Layers } from "../../core/Layers";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { place } from "../../engine/Place";
import { BattleHeroGroup } from "./BattleHeroGroup";
import { BattlePackGroup } from "./BattlePackGroup";
import { BattleTalentGroup } from "./BattleTalentGroup";
import { ManaBar } from "./ManaBar";

/** The bottom bar of battles with three heroes; items and talents stand side by side. */
export class BattleThreePanel extends LayoutEUI {
    readonly hero: BattleHeroGroup;
    readonly pack: BattlePackGroup;
    readonly talent: BattleTalentGroup;

    constructor() {
        super("BATTLE_THREE_UI");
        new ManaBar(190, 0, this);
        this.hero = new BattleHeroGroup(3, 22, 32, 100, this);
        // Three item slots instead of the default five, which leaves room for the talents starting
        // at 600.
        this.pack = new BattlePackGroup(325, 47, 92, this, 3);
        this.talent = new BattleTalentGroup(600, 47, 92, this);
        place(this, { centerX: 0, bottom: 0 });
        Layers.frameLayer.addChild(this);
    }

    update(): void {
        this.hero.update();
        this.pack.update();
        this.talent.update();
    }

    protected override overRemoveStage(): void {
        for (const group of [this.hero, this.pack, this.talent]) group.destroy();
    }
}
