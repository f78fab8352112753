/*
 * Takes one escort through initilize, shows it, and sends it off in two steps: one button fills
 * the team, the other hands the escort and the team's ids to sendEscort. After a successful start
 * it hides itself and has its owner redraw the board. The run counter is read from the owner's
 * view, so both panels go by the same number.
 */
import { CommonText } from "../../config/CommonText";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import { VassalProxy } from "../../model/hero/VassalProxy";
import type { EscortVO } from "../../model/town/EscortVO";
import { sendEscort } from "../../model/town/escort";
import { EffectManager } from "../../ui/effects/EffectManager";
import type { EscortPanel } from "./EscortPanel";
import { EscortReadyUI } from "./EscortReadyUI";
import { EscortText } from "./EscortText";

/** Picks the vassals for a transport and sends them off. */
export class EscortReadyPanel extends TweenPanel<EscortReadyUI> {
    protected override readonly view = EscortReadyUI;
    protected override readonly daily = true;
    /**
     * Set by initilize before it calls show, which passes it on to the view; the panel must
     * therefore be opened through initilize.
     */
    private escort!: EscortVO;

    constructor(private readonly owner: EscortPanel) {
        super(true, 1);
    }

    initilize(escort: EscortVO): void {
        this.escort = escort;
        this.show();
    }

    override show(): void {
        super.show();
        // Runs at each showing and empties the team, so vassals chosen for an earlier escort are
        // not carried over.
        this._ui.initilize(this.escort);
    }

    override onPanel({ nameType }: PanelEvent<EscortReadyUI>): void {
        if (nameType === "btnChoose") this.handleChoose();
        else if (nameType === "btnStart") this.handleStart();
    }

    /** Fills the team with the least valuable free vassals. */
    private handleChoose(): void {
        const { teamNum } = this._ui.vo.baseInfo;
        // Checked before the list is taken: with 2 free vassals and a teamNum of 3 no team is
        // shown and the start button stays disabled.
        if (VassalProxy.instance.freeNum < teamNum) {
            EffectManager.addPopLang(CommonText.TOO_FEW_VASSALS);
            return;
        }
        this._ui.showTeam(VassalProxy.instance.collectList(teamNum));
        SoundManager.audio.play("AUDIO_CONFIRM");
    }

    private handleStart(): void {
        const { vo, teamList } = this._ui;
        if (this.owner.UI.mark0.isFinish) {
            EffectManager.addPopLang(EscortText.NO_RUNS_LEFT);
            return;
        }
        // On refusal the panel stays open with the chosen team still in place.
        if (!sendEscort(vo, teamList)) return;
        this.setVisible(false);
        this.owner.UI.refresh();
        SoundManager.audio.play("AUDIO_STAR");
    }
}
