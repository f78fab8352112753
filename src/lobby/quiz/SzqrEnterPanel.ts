import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { DailyProxy } from "../../model/task/DailyProxy";
import { TaskProxy } from "../../model/task/TaskProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { SzqrEnterUI } from "./SzqrEnterUI";
import { SzqrGamePanel } from "./SzqrGamePanel";

const DAILY = 16;
const TASK = 12;

/** The way to the quiz, once a day or more. */
export class SzqrEnterPanel extends TweenPanel {
    private _ui!: SzqrEnterUI;
    private _game: SzqrGamePanel | null = null;

    override layout(): void {
        super.layout();
        this._ui = new SzqrEnterUI();
        this.addCenter(this._ui, Layers.popLayer);
    }

    override show(): void {
        super.show();
        this._ui.refreshBtn();
    }

    override onPanel({ nameType }: PanelEvent): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnEnter") this.handleEnter();
    }

    handleEnter(): void {
        const { vo } = this._ui;
        if (vo.leftEnterNum <= 0) {
            EffectManager.addPopLang(137);
            return;
        }
        vo.curNum.add(1);
        DailyProxy.instance.addProcss(DAILY);
        TaskProxy.instance.setFinish(TASK);
        this._ui.refreshBtn();
        this.setVisible(false);
        this._game ??= new SzqrGamePanel(this);
        this._game.show();
        EventManager.dispatchEvent(EventName.REFRESH_FUBEN);
    }

    override destroy(): void {
        super.destroy();
        this._game?.destroy();
    }
}
