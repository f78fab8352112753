import { DefineData } from "../../config/DefineData";
import { Good, GoodUse } from "../../config/ids/Good";
import { HonorGoal, TaskGoal } from "../../config/ids/Progress";
import type { PanelEvent } from "../../core/PanelEvent";
import { SoundManager } from "../../core/sound/SoundManager";
import { GoodProxy } from "../../model/good/GoodProxy";
import { GoodUtils } from "../../model/good/GoodUtils";
import { NeedUtils } from "../../model/good/NeedUtils";
import { HonorProxy } from "../../model/task/HonorProxy";
import { TaskProxy } from "../../model/task/TaskProxy";
import { BodyFuncPanel } from "./BodyFuncPanel";
import type { BodyGemItem } from "./BodyGemItem";
import { BodyGemUI } from "./BodyGemUI";
import { GemChoosePanel } from "./GemChoosePanel";

/** Opens the sockets of a slot, and puts gems in and out. */
export class BodyGemPanel extends BodyFuncPanel<BodyGemUI> {
    protected override readonly view = BodyGemUI;
    private item!: BodyGemItem;
    private chooser: GemChoosePanel | null = null;

    protected override fill(): void {
        this._ui.initilize(this.slot);
    }

    override onPanel({ nameType, data }: PanelEvent<BodyGemUI | BodyGemItem, BodyGemItem>): void {
        if (nameType === "btnFunc") this.handleFunc(data);
        else if (nameType === "btnOpen") this.openSocket();
        else if (nameType === "btnCancel") {
            this._ui.groupOpen.visible = false;
            SoundManager.audio.play("AUDIO_CLOSE");
        }
    }

    /** The player chose a gem for the socket that he touched. */
    confirmInsert(gemID: number): void {
        this.changeGem(gemID);
    }

    private handleFunc(item: BodyGemItem): void {
        this.item = item;
        if (item.data.hasGem) this.removeGem();
        else if (item.data.isOpen) this.chooseGem();
        else {
            this._ui.showOpen(item.data);
            SoundManager.audio.play("AUDIO_PAPER");
        }
    }

    private openSocket(): void {
        const { openNeed } = this._ui;
        const socket = this.item.data;
        if (NeedUtils.isLack([openNeed])) return;
        if (this.slot.owner.level.v < DefineData.GEM_OPEN_LEVEL[socket.index.v].v) return;
        NeedUtils.useOne(openNeed, true);
        socket.open.setv(1);
        this.item.refresh();
        this._ui.refreshGem();
        this.owner.UI.refresh();
        this.showSuccess();
    }

    private chooseGem(): void {
        const { gemAtt } = this.slot.baseInfo;
        this.chooser ??= new GemChoosePanel(this.confirmInsert, this);
        this.chooser.initilize(GoodProxy.instance.getType(GoodUse.GEM).filter(({ baseInfo }) => baseInfo.getArg(0) === gemAtt));
    }

    private removeGem(): void {
        if (!GoodUtils.checkUse(Good.GOLD, DefineData.GEM_REMOVE_NEED.v)) return;
        GoodProxy.instance.addItem(this.item.data.gemID.v, 1, true);
        this.changeGem(0);
        SoundManager.audio.play("AUDIO_BREAK");
    }

    private changeGem(gemID: number): void {
        this.item.data.gemID.setv(gemID);
        this.slot.owner.updateAtt();
        HonorProxy.instance.addProcess(HonorGoal.GEM);
        TaskProxy.instance.setFinish(TaskGoal.GEM);
        this._ui.refreshGem();
        this.item.refresh();
        this.refreshOwner();
    }

    override destroy(): void {
        super.destroy();
        this.chooser?.destroy();
    }
}
