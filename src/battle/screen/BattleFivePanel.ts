/*
 * Places the five-hero bar at the bottom centre and passes updates on to its three slot groups.
 * The groups belong to the view, and the getters here reach through to them, so they depend on the
 * view being there.
 */
import { ScenePanel } from "../../core/panel/ScenePanel";
import { place } from "../../engine/Place";
import { BattleFiveUI } from "./BattleFiveUI";
import type { BattleHeroGroup } from "./BattleHeroGroup";
import type { BattlePackGroup } from "./BattlePackGroup";
import type { BattleTalentGroup } from "./BattleTalentGroup";

/** The bottom bar of battles with five heroes: their skills, and items or talents. */
export class BattleFivePanel extends ScenePanel<BattleFiveUI> {
    protected override readonly view = BattleFiveUI;

    constructor() {
        super(false);
    }

    override show(): void {
        super.show();
        // Runs on each show, so the bar reopens on its first tab.
        this._ui.initilize();
    }

    override layout(): void {
        super.layout();
        place(this._ui, { centerX: 0, bottom: 0 });
    }

    update(): void {
        this.heroGroup.update();
        this.packGroup.update();
        this.talentGroup.update();
        // Read after the talent group's update, which works canRelease out anew. That group is
        // updated even while its tab is hidden, so the hint can appear over the items.
        this._ui.imgTalentTip.visible = this.talentGroup.canRelease;
    }

    get heroGroup(): BattleHeroGroup {
        return this._ui.heroGroup;
    }
    get packGroup(): BattlePackGroup {
        return this._ui.packGroup;
    }
    get talentGroup(): BattleTalentGroup {
        return this._ui.talentGroup;
    }
}
