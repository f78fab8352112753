import { Lang } from "../../config/Lang";
import type { IRender } from "../../core/IRender";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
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
import { OptionUI } from "./OptionUI";
import { RenamePanel } from "./RenamePanel";

/** Seconds between two saves by hand. */
const REST = 30;
/** This channel forbids links to other pages. */
const CLOSED_CHANNEL = 200;

/** The player's account and settings. */
export class OptionPanel extends TweenPanel implements IRender {
    private _ui!: OptionUI;
    private rename: RenamePanel | null = null;
    private readonly saveReq = new Save_Req();
    private readonly actions: Record<string, () => void> = {
        btnClose: () => this.close(),
        btnIcon: () => this.touchFace(),
        btnRename: () => this.openRename(),
        btnLogout: () => PromptFrame.instance.create("是否要切换账号，重新登录？", () => StoreProxy.instance.restartGame()),
        btnAgree: () => platform.navigate(ChannelProxy.instance.curInfo.url_agreement),
        btnPolicy: () => platform.navigate(ChannelProxy.instance.curInfo.url_privacy),
        btnQQ: () => this.showHelp(),
        btnSave: () => this.saveReq.send(false),
    };

    constructor() {
        super();
        this.saveReq.initCallback(this.handleSaved, this);
    }

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override layout(): void {
        super.layout();
        this._ui = new OptionUI();
        this.addCenter(this._ui, Layers.popLayer);
        this.animate(false);
    }

    override onPanel({ nameType }: PanelEvent): void {
        this.actions[nameType]?.();
    }

    private showHelp(): void {
        const { id, contact, url_qq } = ChannelProxy.instance.curInfo;
        if (id === CLOSED_CHANNEL) ConfirmFrame.instance.create(contact);
        else platform.navigate(url_qq);
    }

    private touchFace(): void {
        TipManager.instance.show("PAPER", Lang.load(252));
        HonorProxy.instance.addProcess(403);
    }

    private openRename(): void {
        this.rename ??= new RenamePanel(() => this.renameCallback());
        this.rename.show();
    }

    update(): void {
        if (this.isOpen) this._ui.showRest(TimeProxy.instance.cloud);
    }

    private handleSaved(): void {
        DailyProxy.instance.addProcss(1);
        TimeProxy.instance.cloud.start(REST);
        EffectManager.addPopText(Lang.load(299), "AUDIO_STAR");
    }

    private renameCallback(): void {
        this._ui.showName();
        const home = Layers.getUI("HomeUI", false) as HomeUI | null;
        if (home) home.txtName.text = StoreProxy.instance.store.nickname;
        EffectManager.addScreenColor(0xffffff, 500, "AUDIO_STAR");
    }

    override destroy(): void {
        super.destroy();
        this.rename?.destroy();
    }
}
