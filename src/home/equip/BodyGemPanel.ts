/*
 * Handles the touches on the gem sockets of a slot. What happens depends on the socket's state: a
 * gem is taken out, an empty open socket brings up the gem chooser, and a closed one brings up the
 * question whether to open it. The last two finish later, in confirmInsert and openSocket, which
 * work on the socket remembered in item. The page and its owner are redrawn after a change that
 * succeeded.
 */
import { GoodUse } from "../../config/ids/Good";
import type { PanelEvent } from "../../core/PanelEvent";
import { SoundManager } from "../../core/sound/SoundManager";
import { insertGem, openSocket, removeGem } from "../../model/equip/smith";
import { GoodProxy } from "../../model/good/GoodProxy";
import { BodyFuncPanel } from "./BodyFuncPanel";
import type { BodyGemItem } from "./BodyGemItem";
import { BodyGemUI } from "./BodyGemUI";
import { GemChoosePanel } from "./GemChoosePanel";

/** Opens the sockets of a slot, and puts gems in and out. */
export class BodyGemPanel extends BodyFuncPanel<BodyGemUI> {
    protected override readonly view = BodyGemUI;
    /**
     * The socket touched last. It is set in handleFunc, which must have run before a gem is put in
     * or a socket is opened.
     */
    private item!: BodyGemItem;
    /**
     * Made at the first need, then used again until this panel is destroyed.
     */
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
        // A refused insertion leaves the page as it is, with no sound.
        if (!insertGem(this.slot, this.item.data, gemID)) return;
        this.showGem();
        SoundManager.audio.play("AUDIO_GEM");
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
        // Calls the imported function, not this method. It works on the model, and the views are
        // redrawn only if it succeeds.
        if (!openSocket(this.slot, this.item.data)) return;
        this.item.refresh();
        this._ui.refreshGem();
        this.owner.UI.refresh();
        this.showSuccess();
    }

    private chooseGem(): void {
        const { gemAtt } = this.slot.baseInfo;
        // The method is passed without its object, so the panel goes along as the second argument.
        this.chooser ??= new GemChoosePanel(this.confirmInsert, this);
        // Offers just the gems whose attribute is that of the slot. The list is drawn up anew each
        // time, since the bag may have changed.
        this.chooser.initilize(GoodProxy.instance.getType(GoodUse.GEM).filter(({ baseInfo }) => baseInfo.gemAtt === gemAtt));
    }

    private removeGem(): void {
        if (!removeGem(this.slot, this.item.data)) return;
        this.showGem();
        SoundManager.audio.play("AUDIO_BREAK");
    }

    private showGem(): void {
        this._ui.refreshGem();
        this.item.refresh();
        this.refreshOwner();
    }

    override destroy(): void {
        super.destroy();
        // The chooser is missing if no empty socket was ever touched.
        this.chooser?.destroy();
    }
}
