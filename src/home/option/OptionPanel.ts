/*
 * Runs the player's settings window: saving, renaming, logging out, help and the legal pages.
 * onPanel() looks up the touched part in a table of actions and calls the entry. Saving and
 * renaming finish later, through callbacks that update the view and give the feedback. update()
 * keeps the remaining cooldown of the save on display while the window is open.
 */
import { Channel } from "../../config/ids/Channel";
import { DailyGoal, HonorGoal } from "../../config/ids/Progress";
import { Lang } from "../../config/Lang";
import type { IRender } from "../../core/IRender";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { WindowPanel } from "../../core/panel/WindowPanel";
import { Ink } from "../../engine/inks";
import { OptionProxy } from "../../model/option/OptionProxy";
import { DailyProxy } from "../../model/task/DailyProxy";
import { HonorProxy } from "../../model/task/HonorProxy";
import { TimeProxy } from "../../net/clock/TimeProxy";
import { Save_Req } from "../../net/store/Save_Req";
import { StoreProxy } from "../../net/store/StoreProxy";
import { ChannelProxy } from "../../platform/ChannelProxy";
import { platform } from "../../platform/platform";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ConfirmFrame } from "../../ui/frames/ConfirmFrame";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { TipManager } from "../../ui/tips/TipManager";
import type { HomeUI } from "../HomeUI";
import { OptionText } from "./OptionText";
import { OptionUI } from "./OptionUI";
import { RenamePanel } from "./RenamePanel";

/** Cooldown of the save button in seconds. */
const REST = 30;

/** The player's account and settings. */
export class OptionPanel extends WindowPanel<OptionUI> implements IRender {
    protected override readonly view = OptionUI;
    private rename: RenamePanel | null = null;
    private readonly saveReq = new Save_Req();
    /**
     * The keys are the names of the parts in the view. Arrow functions keep `this` and put off the
     * work until the touch.
     */
    private readonly actions: Record<string, () => void> = {
        btnClose: () => this.close(),
        btnIcon: () => this.touchFace(),
        btnRename: () => this.openRename(),
        btnLogout: () => PromptFrame.instance.create(Lang.load(OptionText.ASK_LOG_OUT), () => StoreProxy.instance.changeAccount()),
        btnAgree: () => platform.navigate(ChannelProxy.instance.curInfo.url_agreement),
        btnPolicy: () => platform.navigate(ChannelProxy.instance.curInfo.url_privacy),
        btnQQ: () => this.showHelp(),
        btnSave: () => this.saveReq.send(false),
    };

    constructor() {
        super();
        // The field is already initialised here, as initialisers run right after super(). The
        // callback is registered once for all saves.
        this.saveReq.initCallback(this.handleSaved, this);
    }

    override layout(): void {
        super.layout();
        this.animate("unpaused");
    }

    override onPanel({ nameType }: PanelEvent<OptionUI>): void {
        // A part without an entry is ignored.
        this.actions[nameType]?.();
    }

    override close(): void {
        super.close();
        // The volumes are kept once on closing, not at each change.
        OptionProxy.instance.keepVolumes();
    }

    private showHelp(): void {
        const { id, contact, url_qq } = ChannelProxy.instance.curInfo;
        // One channel shows its contact as text; the others lead to a page.
        if (id === Channel.RZ) ConfirmFrame.instance.create(contact);
        else platform.navigate(url_qq);
    }

    private touchFace(): void {
        TipManager.instance.show("PAPER", Lang.load(OptionText.FACE_POKED));
        // Every touch of the face adds to the honour goal.
        HonorProxy.instance.addProcess(HonorGoal.PORTRAIT_POKED);
    }

    private openRename(): void {
        // Built at the first use and kept for later renames.
        this.rename ??= new RenamePanel(() => this.renameCallback());
        this.rename.show();
    }

    update(): void {
        // The cooldown belongs to the shared clock, so it goes on while the window is closed, and
        // reopening shows the time that is left.
        if (this.isOpen) this._ui.showRest(TimeProxy.instance.cloud);
    }

    private handleSaved(): void {
        DailyProxy.instance.addProcss(DailyGoal.SAVE);
        // The cooldown starts in the callback, not at the press, so a save that never gets here
        // starts none.
        TimeProxy.instance.cloud.start(REST);
        EffectManager.addPopText(Lang.load(OptionText.SAVED), "AUDIO_STAR");
    }

    private renameCallback(): void {
        this._ui.showName();
        // The town's screen may be absent, in which case null comes back and its name is left
        // alone. Otherwise it is updated directly, as it shows the nickname too.
        const home = Layers.getUI("HomeUI", false) as HomeUI | null;
        if (home) home.txtName.text = StoreProxy.instance.store.nickname;
        EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_STAR");
    }

    override destroy(): void {
        super.destroy();
        // The rename window is owned here and goes with this one; if it was never opened, there is
        // nothing to destroy.
        this.rename?.destroy();
    }
}
