/*
 * Turns the taps on an altar's view into the steps of breeding. `initilize` binds an altar; then a
 * kind comes back through `chooseCallback`, `selectJoin` fills the companions, and `handleOK`
 * checks both and asks before `confirmOK` starts the altar. A running altar can instead be ended
 * through `handleSpeed` and `confirmSpeed`. The choices live in the view, and nothing is started
 * until the player confirms.
 */
import { Lang } from "../../config/Lang";
import type { PetInforVO } from "../../config/pet/PetInforVO";
import { EventName } from "../../core/EventName";
import type { IRender } from "../../core/IRender";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import { Ink } from "../../engine/inks";
import { altarRuns, hurryAltar, startAltar } from "../../model/pet/breedPet";
import { PetAltarProxy } from "../../model/pet/PetAltarProxy";
import type { PetAltarVO } from "../../model/pet/PetAltarVO";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { PetAltarChoosePanel } from "./PetAltarChoosePanel";
import { PetAltarDetailUI } from "./PetAltarDetailUI";
import type { PetAltarPanel } from "./PetAltarPanel";
import { PetText } from "./PetText";

/** Starts the breeding on an altar, or ends it at once. */
export class PetAltarDetailPanel extends TweenPanel<PetAltarDetailUI> implements IRender {
    protected override readonly view = PetAltarDetailUI;
    private choose: PetAltarChoosePanel | null = null;

    constructor(private readonly owner: PetAltarPanel) {
        super();
    }

    initilize(altar: PetAltarVO): void {
        this.show();
        // View and `handleOK` both read this one mark for the runs that are left.
        this._ui.initilize(altar, altarRuns(altar));
    }

    override layout(): void {
        super.layout();
        this.animate("always");
        // Redraws just the button on a new day. A full `refresh` would reset the chosen kind on a
        // free altar.
        this.listen(EventName.NEW_DAY, this._ui.refreshRuns, this._ui);
    }

    update(): void {
        if (this.isOpen) this._ui.update();
    }

    override onPanel({ nameType }: PanelEvent<PetAltarDetailUI>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnSpeed") this.handleSpeed();
        else if (this._ui.vo.hasPet) return;
        else if (nameType === "btnOK") this.handleOK();
        else if (nameType === "selectPet") this.selectPet();
        else if (nameType === "selectJoin") this.selectJoin();
    }

    private selectPet(): void {
        // Made on the first tap and used again afterwards.
        this.choose ??= new PetAltarChoosePanel(this);
        this.choose.show();
    }

    /**
     * Called by `PetAltarChoosePanel` before it hides. It changes the display alone; the altar
     * learns of the kind in `confirmOK`.
     */
    chooseCallback(kind: PetInforVO): void {
        this._ui.kind.showPet(kind);
    }

    get isJoinComplete(): boolean {
        // An altar without companion places counts as complete, since `every` is true for an empty
        // list.
        return this._ui.joins.every(({ vo }) => vo);
    }

    /** Selects the first free pets as companions. */
    private selectJoin(): void {
        const { vo, kind } = this._ui;
        if (!kind.info) EffectManager.addPopLang(PetText.CHOOSE_WISH);
        else if (!this.isJoinComplete) {
            // The index is the nature, 0 or 1, in `needs` and `free` alike.
            const needs = [0, 1].map(nature => vo.baseInfo.getNatureNeed(nature));
            const free = needs.map((need, nature) => PetAltarProxy.instance.getFreeNature(nature).slice(0, need));
            // All or nothing: with needs of 2 and 1 but 2 and 0 free pets, the second list is too
            // short and no place is filled.
            if (free.some((pets, nature) => pets.length < needs[nature])) {
                EffectManager.addPopLang(PetText.TOO_FEW_COMPANIONS);
                return;
            }
            // Nature 0 comes first, then nature 1. Each list now has exactly the length needed, so
            // the total matches the places that the view laid out.
            this._ui.showJoin(free.flat());
            SoundManager.audio.play("AUDIO_CONFIRM");
        }
    }

    private handleOK(): void {
        const { vo, runs, kind, stoneItem } = this._ui;
        // The first failing check decides the message: without a kind and without companions the
        // player is asked for the kind first.
        const refusal = runs.isFinish
            ? PetText.ALTAR_USED_TODAY
            : !kind.info
              ? PetText.CHOOSE_WISH
              : !this.isJoinComplete
                ? PetText.COMPANIONS_MISSING
                : null;
        if (refusal) {
            EffectManager.addPopLang(refusal);
            return;
        }
        // Whole hours, rounded down: a `needTime` of 9000 gives 2.
        const hours = Math.floor(vo.baseInfo.needTime / 3600);
        // `kind.info` cannot be null here, because that case is refused above.
        const question = Lang.load(PetText.ASK_START_ALTAR, Ink.accent, kind.info!.name, hours, stoneItem.countRate());
        PromptFrame.instance.create(question, this.confirmOK, this);
    }

    private confirmOK(): void {
        const { vo, kind, stoneItem, joins } = this._ui;
        // Relies on `handleOK`, which opens the dialog only when all places are filled.
        const partners = joins.map(join => join.vo!);
        // Chance and price are read from the stone item again at this moment. If the start fails,
        // the window stays open with the choices kept.
        if (!startAltar(vo, kind.info!.id, partners, stoneItem.countRate(), stoneItem.price)) return;
        this.setVisible(false);
        // The list item takes its icon in `refresh`, not in its regular `update`, so the new pet
        // needs this call.
        this.owner.refreshItem();
        EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_STAR");
    }

    private handleSpeed(): void {
        const { vo } = this._ui;
        // A tap on an altar that is not running asks nothing.
        if (vo.isRunning)
            PromptFrame.instance.create(Lang.load(PetText.ASK_HURRY, Ink.accent, vo.baseInfo.speedPrice), this.confirmSpeed, this);
    }

    /** The breeding may have ended while the dialog was open. */
    private confirmSpeed(): void {
        if (!hurryAltar(this._ui.vo)) return;
        this.setVisible(false);
        EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_STAR");
    }

    override destroy(): void {
        super.destroy();
        // The window for choosing exists only if it was opened once.
        this.choose?.destroy();
    }
}
