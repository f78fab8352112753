/*
 * Runs the altar window, which takes the place of the pet window while it is open. A tap on an
 * altar either opens the detail window or, when the altar can be ended, ends it and reports the
 * outcome. The detail window calls back through `refreshItem` once a breeding has started.
 */
import { Lang } from "../../config/Lang";
import type { IRender } from "../../core/IRender";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { Ink } from "../../engine/inks";
import { RewardUtils } from "../../model/good/RewardUtils";
import type { RewardVO } from "../../model/good/RewardVO";
import { LordProxy } from "../../model/lord/LordProxy";
import { VipProxy } from "../../model/pay/VipProxy";
import { endAltar } from "../../model/pet/breedPet";
import type { PetAltarVO } from "../../model/pet/PetAltarVO";
import { PetGameVO } from "../../model/pet/PetGameVO";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ConfirmFrame } from "../../ui/frames/ConfirmFrame";
import { PetAltarDetailPanel } from "./PetAltarDetailPanel";
import { PetAltarUI } from "./PetAltarUI";
import type { PetPanel } from "./PetPanel";
import { PetText } from "./PetText";

/** The three altars on which pets breed. */
export class PetAltarPanel extends TweenPanel<PetAltarUI> implements IRender {
    protected override readonly view = PetAltarUI;
    protected override readonly daily = true;
    private detail: PetAltarDetailPanel | null = null;

    constructor(private readonly owner: PetPanel) {
        super(false);
    }

    override show(): void {
        super.show();
        // Runs on every showing, so a VIP level gained since then unlocks its altar.
        this._ui.initilize();
        this.owner.setVisible(false);
    }

    override layout(): void {
        super.layout();
        this.animate("always");
    }

    update(): void {
        if (this.isOpen) this._ui.update();
    }

    refreshItem(): void {
        this._ui.refreshItem();
    }

    override onPanel({ nameType, data }: PanelEvent<PetAltarUI, PetAltarVO>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "selectItem") this.selectItem(data);
    }

    /**
     * The order of the checks matters: a locked altar is ignored, one that cannot be ended goes to
     * the detail window, and a full house is refused before `handleBreak`, which leaves the altar
     * untouched.
     */
    private selectItem(altar: PetAltarVO): void {
        if (VipProxy.instance.level.v < altar.baseInfo.openVip) return;
        if (!altar.canBreak) {
            this.detail ??= new PetAltarDetailPanel(this);
            // One detail window serves all altars; this binds it to the one tapped.
            this.detail.initilize(altar);
        } else if (LordProxy.instance.vo.pet.isFull) EffectManager.addPopLang(PetText.HOUSE_FULL);
        else void this.handleBreak(altar);
    }

    /** Saves before showing the result, so that reloading the page cannot change it. */
    private async handleBreak(altar: PetAltarVO): Promise<void> {
        const result = endAltar(altar);
        // `endAltar` answers with the new pet on success and with a list of rewards on failure, so
        // the type of the result tells which it was.
        const success = result instanceof PetGameVO;
        await StoreProxy.instance.saveAwait();
        // The altar has already changed in `endAltar`, but the items and the message wait for the
        // save.
        this._ui.refreshItem();
        ConfirmFrame.instance.create(success ? welcome(result) : comfort(result), null, null, false, null);
        if (success) EffectManager.addScreenColor(Ink.good, 500, "AUDIO_LEVELUP");
        else EffectManager.addScreenColor(Ink.bad, 500, "AUDIO_FAIL");
    }

    /** Opens the pet window again, refreshed. */
    override close(): void {
        super.close();
        this.owner.show();
    }

    override destroy(): void {
        super.destroy();
        // The detail window exists only after an altar was opened in it.
        this.detail?.destroy();
    }
}

/**
 * Adds the text for a mutant when `isVar` is not 0.
 */
const welcome = ({ roleInfo, isVar }: PetGameVO): string =>
    Lang.load(PetText.ALTAR_BROUGHT, Ink.good, roleInfo.name) + (isVar.v ? Lang.load(PetText.MUTANT) : "");

const comfort = (rewards: RewardVO[]): string => Lang.load(PetText.ALTAR_FAILED, Ink.accent, RewardUtils.concatName(rewards));
