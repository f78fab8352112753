import { Lang } from "../../config/Lang";
import { EventName } from "../../core/EventName";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import { EquipProxy } from "../../model/equip/EquipProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { DepotHandler } from "./DepotHandler";
import { DepotUI } from "./DepotUI";

/** The lord's bag, and all that can be done with what is in it. */
export class DepotPanel extends TweenPanel {
    private _ui!: DepotUI;
    private readonly handler = new DepotHandler(this);
    private readonly actions: Record<string, () => void> = {
        btnClose: () => this.close(),
        btnSort: () => this.changeSort(),
        btnLock: () => this.changeLock(),
        btnSell: () => this.unlessLocked(680, () => this.handler.handleSell()),
        btnUse: () => this.handler.handleUse(),
        btnEmploy: () => this.handler.handleEmploy(),
        btnResolve0: () => {
            if (this.isToken) this.handler.resolveTokenOne();
            else this.unlessLocked(623, () => this.handler.resolveEquipOne());
        },
        btnResolve1: () => (this.isToken ? this.handler.resolveTokenAll() : this.handler.resolveEquipAll()),
    };

    constructor() {
        super();
        this.open_frame_hide = true;
        this.sound_show = "AUDIO_OPEN_DEPOT";
    }

    override get UI(): DepotUI {
        return this._ui;
    }

    override show(): void {
        super.show();
        this._ui.initilize();
        this._ui.refreshDot();
    }

    override layout(): void {
        super.layout();
        this._ui = new DepotUI();
        this.add(this._ui, Layers.popLayer);
        this.listen(EventName.REFRESH_RED_DOT, this._ui.refreshDot, this._ui);
    }

    override onPanel({ nameType }: PanelEvent): void {
        this.actions[nameType]?.();
    }

    private get isToken(): boolean {
        return this._ui.curTabIndex === 3;
    }

    /** A locked stack or piece stays; the text tells why. */
    private unlessLocked(text: number, action: () => void): void {
        if (this._ui.curVO?.lock) EffectManager.addPopLang(text);
        else action();
    }

    private changeSort(): void {
        const equip = EquipProxy.instance;
        equip.sortType = (equip.sortType + 1) % 3;
        this._ui.updateTab();
        SoundManager.audio.play("AUDIO_DIALOG");
    }

    private changeLock(): void {
        const good = this._ui.curVO;
        if (!good) return;
        good.lock = good.lock ? 0 : 1;
        if (good.lock) EffectManager.addPopText(Lang.load(637), "AUDIO_CONFIRM");
        else SoundManager.audio.play("AUDIO_CANCEL");
        this._ui.refreshLock();
    }

    override destroy(): void {
        super.destroy();
        this.handler.destroy();
    }
}
