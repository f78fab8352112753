/*
 * Shows the entrance to the quiz and, while tries are left, uses one and opens the game. The game
 * panel is made at the first entry and kept for later ones. Meanwhile the entrance is only hidden,
 * and it destroys the game together with itself.
 */
import { CommonText } from "../../config/CommonText";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { enterQuiz } from "../../model/fuben/useEntry";
import { saveAside } from "../../net/store/saveWhenLeft";
import { EffectManager } from "../../ui/effects/EffectManager";
import { SzqrEnterUI } from "./SzqrEnterUI";
import { SzqrGamePanel } from "./SzqrGamePanel";

/** The way to the quiz, once a day or more. */
export class SzqrEnterPanel extends TweenPanel<SzqrEnterUI> {
    protected override readonly view = SzqrEnterUI;
    protected override readonly daily = true;
    private _game: SzqrGamePanel | null = null;

    override show(): void {
        super.show();
        this._ui.refreshBtn();
    }

    override onPanel({ nameType }: PanelEvent<SzqrEnterUI>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnEnter") this.handleEnter();
    }

    handleEnter(): void {
        const { vo } = this._ui;
        if (vo.leftEnterNum <= 0) {
            EffectManager.addPopLang(CommonText.NO_TRIES_LEFT);
            return;
        }
        // Comes before the save, which would otherwise be made without this entry, and before the
        // button is refreshed with the new number of tries.
        enterQuiz(vo);
        // before the game begins, during which nothing is saved
        void saveAside();
        this._ui.refreshBtn();
        this.setVisible(false);
        // The game receives this panel, which is why the panel must outlive it.
        this._game ??= new SzqrGamePanel(this);
        this._game.show();
        EventManager.dispatchEvent(EventName.REFRESH_FUBEN);
    }

    override destroy(): void {
        super.destroy();
        // There is no game if the player has not entered yet.
        this._game?.destroy();
    }
}
