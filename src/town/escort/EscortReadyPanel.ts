import { CommonText } from "../../config/CommonText";
import { DailyGoal, HonorGoal, SevenGoal, TaskGoal, UnionGoal } from "../../config/ids/Progress";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { SceneManager } from "../../core/scene/SceneManager";
import { SoundManager } from "../../core/sound/SoundManager";
import { VassalProxy } from "../../model/hero/VassalProxy";
import { DailyProxy } from "../../model/task/DailyProxy";
import { HonorProxy } from "../../model/task/HonorProxy";
import { SevenProxy } from "../../model/task/SevenProxy";
import { TaskProxy } from "../../model/task/TaskProxy";
import type { EscortVO } from "../../model/town/EscortVO";
import { UnionTaskProxy } from "../../model/union/UnionTaskProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import type { EscortPanel } from "./EscortPanel";
import { EscortReadyUI } from "./EscortReadyUI";
import { EscortText } from "./EscortText";

/** Picks the vassals for a transport and sends them off. */
export class EscortReadyPanel extends TweenPanel<EscortReadyUI> {
    protected override readonly view = EscortReadyUI;

    constructor(private readonly owner: EscortPanel) {
        super(true, 1);
    }

    initilize(escort: EscortVO): void {
        this.show();
        this._ui.initilize(escort);
    }

    override onPanel({ nameType }: PanelEvent<EscortReadyUI>): void {
        if (nameType === "btnChoose") this.handleChoose();
        else if (nameType === "btnStart") this.handleStart();
    }

    /** Those go who are missed least. */
    private handleChoose(): void {
        const { teamNum } = this._ui.vo.baseInfo;
        if (VassalProxy.instance.freeNum < teamNum) {
            EffectManager.addPopLang(CommonText.TOO_FEW_VASSALS);
            return;
        }
        this._ui.showTeam(VassalProxy.instance.collectList(teamNum));
        SoundManager.audio.play("AUDIO_CONFIRM");
    }

    private handleStart(): void {
        const { vo, teamList } = this._ui;
        const runs = this.owner.UI.mark0;
        if (runs.isFinish) {
            EffectManager.addPopLang(EscortText.NO_RUNS_LEFT);
            return;
        }
        if (teamList.length < vo.baseInfo.teamNum) return;
        runs.add();
        vo.teamArr = teamList;
        vo.status.setv(1);
        DailyProxy.instance.addProcss(DailyGoal.ESCORT);
        HonorProxy.instance.addProcess(HonorGoal.ESCORT);
        TaskProxy.instance.setFinish(TaskGoal.ESCORT);
        UnionTaskProxy.instance.addProcess(UnionGoal.ESCORT);
        if (vo.baseInfo.level >= 2) SevenProxy.instance.addProcess(SevenGoal.GOOD_ESCORT);
        this.setVisible(false);
        this.owner.UI.refresh();
        SceneManager.willSave = true;
        SoundManager.audio.play("AUDIO_STAR");
    }
}
