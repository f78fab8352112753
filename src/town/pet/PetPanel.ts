/*
 * Acts on the buttons of the pet window. Most of them open a page, found by button name in a
 * table; the rest lock, send out, rest or free the pet that the view has selected. Pages are made
 * on first use and kept until the window is destroyed. The actions change the model first and then
 * refresh the part of the view that shows it.
 */
import { Lang } from "../../config/Lang";
import { ConstData } from "../../core/ConstData";
import type { PanelEvent } from "../../core/PanelEvent";
import type { TweenPanel } from "../../core/panel/TweenPanel";
import { WindowPanel } from "../../core/panel/WindowPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import { freePet } from "../../model/pet/breedPet";
import { lockPet, sendPet } from "../../model/pet/commandPet";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { PetAltarPanel } from "./PetAltarPanel";
import type { PetChildPanel } from "./PetChildPanel";
import { PetDetailPanel } from "./PetDetailPanel";
import { PetFlairPanel } from "./PetFlairPanel";
import { PetGrowPanel } from "./PetGrowPanel";
import { PetHatchPanel } from "./PetHatchPanel";
import { PetLatentPanel } from "./PetLatentPanel";
import { PetLevelPanel } from "./PetLevelPanel";
import { PetSkillPanel } from "./PetSkillPanel";
import { PetSoulPanel } from "./PetSoulPanel";
import { PetStarPanel } from "./PetStarPanel";
import { PetTalentPanel } from "./PetTalentPanel";
import { PetText } from "./PetText";
import { PetUI } from "./PetUI";

/** The pages that the buttons of the window open. */
const PAGES: Record<string, (new () => PetChildPanel) | undefined> = {
    btnFirst: PetHatchPanel,
    btnHatch: PetHatchPanel,
    btnSkill: PetSkillPanel,
    btnTalent: PetTalentPanel,
    btnStar: PetStarPanel,
    btnLevel: PetLevelPanel,
    btnGrow: PetGrowPanel,
    btnFlair: PetFlairPanel,
    btnLatent: PetLatentPanel,
};

/** The window of the pets, from which each of them is fed, taught and sent to battle. */
export class PetPanel extends WindowPanel<PetUI> {
    static readonly group = ConstData.PET;
    protected override readonly view = PetUI;

    /** The view of the open window. */
    static get UI(): PetUI {
        // The assertion hides a possible null from the compiler, so this is for callers that run
        // while the window is open.
        return PetUI.shown!;
    }

    /**
     * Keyed by class, so btnFirst and btnHatch, which name the same class, share one hatch page.
     */
    private readonly pages = new Map<new () => TweenPanel, TweenPanel>();
    /**
     * Kept outside the map because its constructor takes this window, while getPage() calls
     * constructors without arguments.
     */
    private altar: PetAltarPanel | null = null;

    constructor() {
        super(true, 1, "UI_SCREEN_BG7_jpg");
        this.open_frame_hide = true;
        this.sound_show = "AUDIO_OPEN_PET";
    }

    override onPanel({ nameType, data }: PanelEvent<PetUI>): void {
        // Names without a page give undefined here and fall through to the branches below.
        const page = PAGES[nameType];
        if (page) this.getPage(page).show();
        else if (nameType === "btnClose") this.close();
        else if (nameType === "btnLock") this.handleLock();
        else if (nameType === "btnBattle") this.setBattle();
        else if (nameType === "btnRest") this.setRest();
        else if (nameType === "btnFree") PromptFrame.instance.create(Lang.load(PetText.ASK_FREE), this.confirmFree, this);
        else if (nameType === "btnDetail") this.getPage(PetDetailPanel).initilize(this._ui.vo);
        else if (nameType === "selectSoul") this.getPage(PetSoulPanel).initilize(data as number);
        else if (nameType === "btnAltar") {
            this.altar ??= new PetAltarPanel(this);
            this.altar.show();
        }
    }

    private getPage<Page extends TweenPanel>(type: new () => Page): Page {
        // The cast holds because the map stores each page under the class that made it.
        const page = (this.pages.get(type) as Page | undefined) ?? new type();
        this.pages.set(type, page);
        return page;
    }

    handleLock(): void {
        const { vo } = this._ui;
        lockPet(vo, !vo.lock);
        this._ui.refreshLock();
        // Read after lockPet(), so the message or sound goes with the new state, not the old one.
        if (vo.lock) EffectManager.addPopLang(PetText.LOCKED, "AUDIO_CONFIRM");
        else SoundManager.audio.play("AUDIO_CANCEL");
    }

    setBattle(): void {
        sendPet(this._ui.vo, true);
        this._ui.refreshPet();
        SoundManager.audio.play("AUDIO_CONFIRM");
    }

    setRest(): void {
        sendPet(this._ui.vo, false);
        this._ui.refreshPet();
        SoundManager.audio.play("AUDIO_CANCEL");
    }

    /** Sets the pet free, which returns most of the experience items it was fed. */
    confirmFree(): void {
        const { vo } = this._ui;
        // Checked when the prompt is confirmed. The lock comes before the altar, so a pet that is
        // both locked and on the altar gets the message about the lock.
        const refusal = vo.lock > 0 ? PetText.LOCKED_NOT_FREED : vo.altar.v > 0 ? PetText.ON_ALTAR : null;
        if (refusal) {
            EffectManager.addPopLang(refusal);
            return;
        }
        freePet(vo);
        this._ui.initilize();
        // The constant still refers to the freed pet, although the view has been set up anew. The
        // cancel sound belongs to a pet at level 1 or below; for a higher one no sound is started
        // here.
        if (vo.level.v <= 1) SoundManager.audio.play("AUDIO_CANCEL");
    }

    override destroy(): void {
        super.destroy();
        // The cached pages and the altar are destroyed along with the window that made them.
        for (const page of this.pages.values()) page.destroy();
        this.altar?.destroy();
    }
}
