/*
 * Wraps DivineHeroUI in a window that removes itself, either when the animation ends or when the
 * mask is tapped. BattleCapturePanel opens it after a general has joined.
 */
import type { Hero } from "../../config/ids/Hero";
import { Layers } from "../../core/Layers";
import { BasePanel } from "../../core/panel/BasePanel";
import { Divine_Reward_Hero_VO } from "../../model/town/Divine_Reward_Hero_VO";
import { DivineHeroUI } from "../../town/divine/DivineHeroUI";

/** Plays the animation for a new hero, the same as after a divination; a tap skips it. */
export class HeroEntrancePanel extends BasePanel<DivineHeroUI> {
    constructor(private readonly hero: Hero) {
        super(true, 1, "UI_SCREEN_BG2_jpg");
        this.open_mask_touch = true;
    }

    /**
     * The view needs the hero in its constructor, so it is built here rather than named as a class
     * in the view field.
     */
    protected override newUI(): DivineHeroUI {
        return new DivineHeroUI(new Divine_Reward_Hero_VO(this.hero, 0, false, false));
    }

    protected override place(): void {
        this.addCenter(this._ui, Layers.topLayer);
    }

    override show(): void {
        super.show();
        this._ui.play(() => this.destroy());
    }

    override onMask(): void {
        this.destroy();
    }
}
