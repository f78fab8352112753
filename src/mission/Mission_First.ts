/*
 * Wraps the story around a mission: a dialog before the fight, a role introduced with the first
 * wave, and a capture scene after the victory. `start` may only open the dialog, and the fight
 * then begins in `confirmStart`, which the dialog calls when it is done.
 */
import { Setting } from "../config/ids/Setting";
import { row } from "../config/row";
import { EventManager } from "../core/EventManager";
import { EventName } from "../core/EventName";
import { SceneID } from "../core/scene/SceneID";
import { SceneManager } from "../core/scene/SceneManager";
import { SoundManager } from "../core/sound/SoundManager";
import { OptionProxy } from "../model/option/OptionProxy";
import { DialogFrame } from "../ui/frames/DialogFrame";
import { BaseMission } from "./BaseMission";
import { RoleShowPanel } from "./screen/RoleShowPanel";

/** A mission that has not been won yet: it has a story, a new enemy and perhaps a prisoner. */
export class Mission_First extends BaseMission {
    private _show: RoleShowPanel | null = null;

    /**
     * Does not call the base method, which would start the waves at once, behind the dialog.
     */
    protected override start(): void {
        EventManager.addListener(EventName.WAVE_OUT, this.onRoleShow, this);
        if (this._vo.hasGeneral) SceneManager.instance.prepare(SceneID.CAPTURE);
        const { dialogID } = this._vo.baseInfo;
        // A `dialogID` of 0 or less means no story, and the fight starts directly.
        if (dialogID > 0) {
            this.five.setVisible(false);
            DialogFrame.instance.create(dialogID, this.confirmStart, this);
        } else this.confirmStart();
    }

    protected confirmStart(): void {
        this.five.setVisible(true);
        this.wave.startCur();
        if (this.star && OptionProxy.instance.isOpen(Setting.STAR_GOALS)) {
            this.main.starPop();
            SoundManager.audio.play("AUDIO_DIALOG");
        }
        // Set last, so the battle does not become active while the dialog is still open.
        this._active = true;
    }

    protected onRoleShow(): void {
        // Removing the listener first makes this happen for the first wave alone, even if there is
        // no role to show.
        EventManager.removeListener(EventName.WAVE_OUT, this.onRoleShow, this);
        const { showID } = this._vo.baseInfo;
        if (showID <= 0) return;
        this._show ??= new RoleShowPanel();
        this._show.initilize(row("role", showID));
    }

    /** One try to win the beaten general over. */
    override handleWinQuit(): void {
        // Without a captive the base class leaves the battle in its usual way.
        if (this._vo.hasCaptive) void SceneManager.instance.create(SceneID.CAPTURE, this._vo.baseInfo, true);
        else super.handleWinQuit();
    }

    override destroy(): void {
        super.destroy();
        // Needed when the battle is left before any wave came out, as `onRoleShow` has then not
        // removed its listener.
        EventManager.removeListener(EventName.WAVE_OUT, this.onRoleShow, this);
        this._show?.destroy();
    }
}
