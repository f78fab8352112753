/*
 * Holds a callback while the player picks a hero. The view gets the friendly heroes and sends the
 * tapped one back as a panel event, which runs the callback and closes the panel.
 */
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { CampManager } from "../manager/CampManager";
import type { BaseRole } from "../role/BaseRole";
import { SkillHeroChooseUI } from "./SkillHeroChooseUI";

/** Asks which hero on the field an item is for; the battle stands still meanwhile. */
export class SkillHeroChoosePanel extends TweenPanel<SkillHeroChooseUI> {
    protected override readonly view = SkillHeroChooseUI;
    private callback: ((hero: BaseRole) => void) | null = null;
    private owner: unknown = null;

    constructor() {
        super(true);
        this.sound_show = this.sound_close = null;
    }

    initilize(callback: (hero: BaseRole) => void, owner: unknown = null): void {
        this.callback = callback;
        this.owner = owner;
        this.show();
        this._ui.initilize(CampManager.instance.friendHero);
        this.pauseGame();
    }

    override onPanel({ data }: PanelEvent<SkillHeroChooseUI, BaseRole>): void {
        // The event's name is not looked at: whatever the view sends counts as a choice, so a new
        // button there needs a check here.
        this.callback?.call(this.owner, data);
        // Makes the callback good for one choice; a second tap during closing finds none.
        this.callback = null;
        this.close();
    }

    override destroy(): void {
        super.destroy();
        // If the panel goes without a choice, the callback is dropped and never run.
        this.callback = null;
    }
}
