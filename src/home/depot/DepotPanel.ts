/*
 * Takes the button events of the bag and sends them by name to an action. Sorting and locking are
 * done here; using, selling, hiring and resolving go to the handler, which reads the selection
 * back through UI. The view holds both the selected good and the open tab, so the panel asks it at
 * each tap and stores neither.
 */
import { GoodTab } from "../../config/goods/GoodTab";
import { Lang } from "../../config/Lang";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import type { TextID } from "../../core/texts";
import { EquipProxy } from "../../model/equip/EquipProxy";
import { lockGood } from "../../model/good/lockGood";
import { EffectManager } from "../../ui/effects/EffectManager";
import { DepotHandler } from "./DepotHandler";
import { DepotText } from "./DepotText";
import { DepotUI } from "./DepotUI";

/** The lord's bag, and all that can be done with what is in it. */
export class DepotPanel extends TweenPanel<DepotUI> {
    protected override readonly view = DepotUI;
    private readonly handler = new DepotHandler(this);
    /**
     * The keys are the names that arrive in panel events; onPanel ignores a name without an entry.
     */
    private readonly actions: Record<string, () => void> = {
        btnClose: () => this.close(),
        btnSort: () => this.changeSort(),
        btnLock: () => this.changeLock(),
        btnSell: () => this.unlessLocked(DepotText.LOCKED_NO_SALE, () => this.handler.handleSell()),
        btnUse: () => this.handler.handleUse(),
        btnEmploy: () => this.handler.handleEmploy(),
        // One button with two meanings, by the open tab: tokens lead to a choice of the amount,
        // while a piece of equipment is resolved at once unless it is locked.
        btnResolve0: () => {
            if (this.isToken) this.handler.resolveTokenOne();
            else this.unlessLocked(DepotText.LOCKED_NO_RESOLVE, () => this.handler.resolveEquipOne());
        },
        // Opens a panel for many goods, so it needs no selected stack.
        btnResolve1: () => (this.isToken ? this.handler.resolveTokenAll() : this.handler.resolveEquipAll()),
    };

    constructor() {
        super(true, 1, "UI_SCREEN_BG5_jpg");
        this.open_frame_hide = true;
        this.sound_show = "AUDIO_OPEN_DEPOT";
    }

    override get UI(): DepotUI {
        return this._ui;
    }

    override show(): void {
        super.show();
        // Each opening starts at the first tab with nothing selected; the dots are then drawn
        // without waiting for an event.
        this._ui.initilize();
        this._ui.refreshDot();
    }

    override layout(): void {
        super.layout();
        // refreshDot is a method of the view, so the view is passed along as its owner.
        this.listen(EventName.REFRESH_RED_DOT, this._ui.refreshDot, this._ui);
    }

    override onPanel({ nameType }: PanelEvent<DepotUI>): void {
        this.actions[nameType]?.();
    }

    private get isToken(): boolean {
        return this._ui.curLabel === GoodTab.TOKENS;
    }

    /** A locked stack or piece stays; the text tells why. */
    private unlessLocked(text: TextID, action: () => void): void {
        if (this._ui.curVO?.lock) EffectManager.addPopLang(text);
        else action();
    }

    private changeSort(): void {
        const equip = EquipProxy.instance;
        // Goes round through 0, 1 and 2: from 2 it gives 3 % 3, which is 0.
        equip.sortType = (equip.sortType + 1) % 3;
        // Lists the goods in the new order and updates the label of the sort button. It also drops
        // the selection.
        this._ui.updateTab();
        SoundManager.audio.play("AUDIO_DIALOG");
    }

    private changeLock(): void {
        const good = this._ui.curVO;
        if (!good) return;
        // The good's lock is read again after this call, so the message or sound and the icon
        // follow the state it really has.
        lockGood(good, !good.lock);
        if (good.lock) EffectManager.addPopText(Lang.load(DepotText.LOCKED), "AUDIO_CONFIRM");
        else SoundManager.audio.play("AUDIO_CANCEL");
        this._ui.refreshLock();
    }

    override destroy(): void {
        super.destroy();
        // The handler owns panels of its own, which are destroyed along with this one.
        this.handler.destroy();
    }
}
