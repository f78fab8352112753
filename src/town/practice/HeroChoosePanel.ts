/*
 * Offers a list of heroes and hands the tapped one to a callback given at each opening, so one
 * panel can serve several purposes.
 */
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { HeroChooseUI } from "./HeroChooseUI";

type Choose = (hero: HeroGameVO) => void;

/** Lets the player choose one of some heroes. */
export class HeroChoosePanel extends TweenPanel<HeroChooseUI> {
    protected override readonly view = HeroChooseUI;
    private callback: Choose | null = null;

    initilize(heroes: HeroGameVO[], callback: Choose, owner: unknown): void {
        // Callers pass bare methods, which would lose their this without the bind.
        this.callback = callback.bind(owner);
        this.show();
        this._ui.initilize(heroes);
    }

    /**
     * The name of the event is not checked: whatever arrives is a choice, with the hero as data.
     */
    override onPanel({ data }: PanelEvent<HeroChooseUI, HeroGameVO>): void {
        this.callback?.(data);
        this.setVisible(false);
    }

    override destroy(): void {
        super.destroy();
        this.callback = null;
    }
}
