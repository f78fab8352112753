/*
 * Runs the recruiting of one captive from the tap on a button to the end of the scene. A bribe or
 * advice leads to checkResult, which makes the attempt, saves, and then lets the captive speak.
 * The dialogue continues with confirmSuccess or confirmFail. Success leads to handleFinish through
 * a confirmation, while failure merely unlocks the release, which then takes the same way out
 * through confirmFree. The state between these steps is held in _gift and in the view's
 * is_open_release flag.
 */
import { CommonText } from "../../config/CommonText";
import type { MissionInforVO } from "../../config/campaign/MissionInforVO";
import type { RoleInforVO } from "../../config/hero/RoleInforVO";
import { Good } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
import { row } from "../../config/row";
import type { PanelEvent } from "../../core/PanelEvent";
import { CenterPanel } from "../../core/panel/CenterPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { Ink } from "../../engine/inks";
import { MissionProxy } from "../../model/campaign/MissionProxy";
import { GoodUtils } from "../../model/good/GoodUtils";
import type { RewardVO } from "../../model/good/RewardVO";
import { vassalNews } from "../../model/hero/vassalNews";
import { LordProxy } from "../../model/lord/LordProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ConfirmFrame } from "../../ui/frames/ConfirmFrame";
import { DialogFrame } from "../../ui/frames/DialogFrame";
import { LobbyText } from "../LobbyText";
import { BattleCaptureUI } from "./BattleCaptureUI";
import { HeroEntrancePanel } from "./HeroEntrancePanel";

/**
 * Both numbers are indexes into DIALOG_CAPTURE_FAIL and DIALOG_CAPTURE_OK, so they must match the
 * order of the lines there.
 */
const BRIBE = 0;
const ADVICE = 1;

/** One attempt to recruit a defeated general, by bribe or by advice. */
export class BattleCapturePanel extends CenterPanel<BattleCaptureUI> {
    protected override readonly view = BattleCaptureUI;
    private _info!: MissionInforVO;
    private _role!: RoleInforVO;
    /**
     * Holds the outcome of the attempt: null means that the general has joined, and a reward means
     * that he refused. confirmFree names this reward when he is released.
     */
    private _gift: RewardVO | null = null;

    constructor(
        private readonly callback: () => void,
        private readonly owner: unknown = null,
    ) {
        super(true, 1, "UI_CAPTURE_BG_jpg");
    }

    /**
     * The mission must have a captive. The window is shown before its view is filled, and _role is
     * set before any dialogue needs his name and icon.
     */
    initilize(mission: MissionInforVO): void {
        this._info = mission;
        this._role = row("role", mission.captive!.role);
        this.show();
        this._ui.initilize(mission);
    }

    override onPanel({ nameType }: PanelEvent<BattleCaptureUI>): void {
        if (nameType === "btnBribe") this.handleBribe();
        else if (nameType === "btnAdvise") this.handleAdvise();
        else if (nameType === "btnFree") this.handleFree();
    }

    /** The gold is spent even if the attempt fails. */
    handleBribe(): void {
        const { price, bribe } = this._info.captive!;
        // If checkUse refuses, no attempt is made and the buttons stay as they are, so advice can
        // still be tried.
        if (GoodUtils.checkUse(Good.GOLD, price)) void this.checkResult(BRIBE, bribe);
    }

    handleAdvise(): void {
        void this.checkResult(ADVICE, this._info.captive!.advice);
    }

    /** Saves the result before the dialogue shows it. */
    async checkResult(kind: number, percent: number): Promise<void> {
        this._gift = MissionProxy.instance.row(this._info.id).tryCaptive(percent);
        await StoreProxy.instance.saveAwait();
        if (this._gift) this.say(Lang.DIALOG_CAPTURE_FAIL[kind], this.confirmFail);
        else this.say(Lang.DIALOG_CAPTURE_OK[kind], this.confirmSuccess);
    }

    confirmSuccess(): void {
        const { id, name } = this._role;
        const fights = LordProxy.instance.vo.hero.getVO(id);
        // The wording depends on whether the lord's heroes contain this role after the attempt;
        // without an entry there, the text for a vassal is used. The scene is left through the
        // callback of this frame, not through the entrance animation started below.
        ConfirmFrame.instance.create(
            Lang.load(fights ? LobbyText.CAPTURED : LobbyText.CAPTURED_VASSAL, Ink.good, name) + vassalNews([id]),
            this.handleFinish,
            this,
            false,
            "AUDIO_REWARD_FUNC",
        );
        new HeroEntrancePanel(this._role.id).show();
        EffectManager.addScreenColor(Ink.good);
    }

    /** After a failed attempt the general can only be released. */
    confirmFail(): void {
        // The flag must be set before refreshBtn, which derives the state of the three buttons
        // from it. From here on neither a bribe nor advice is offered again.
        this._ui.is_open_release = true;
        this._ui.refreshBtn();
        EffectManager.addScreenColor(Ink.bad, 500, "AUDIO_FAIL");
        SoundManager.audio.play("AUDIO_FAIL");
    }

    /**
     * Before a failed attempt the player gets a hint to try first, so confirmFree is not reached
     * while _gift is still null.
     */
    handleFree(): void {
        if (this._ui.is_open_release) this.say(Lang.DIALOG_CAPTURE_FREE, this.confirmFree);
        else EffectManager.addPopLang(LobbyText.CAPTURE_TRY_FIRST);
    }

    confirmFree(): void {
        const { baseInfo, amount } = this._gift!;
        const gift = Lang.load(CommonText.RECEIVED, null, `${baseInfo.name}×${amount}`);
        const text = `${Lang.load(LobbyText.CAPTIVE_RELEASED, Ink.good, this._role.name)}<br>（${gift}）`;
        ConfirmFrame.instance.create(text, this.handleFinish, this, false, "AUDIO_STAR");
        EffectManager.addScreenColor(Ink.plain);
    }

    /** Does not close the window: that happens with the change of scene. */
    handleFinish(): void {
        // The callback arrives as a plain method reference, so it is called with its owner;
        // otherwise this would be lost inside it.
        this.callback.call(this.owner);
    }

    private say(lines: string[], then: () => void): void {
        const { dialogIcon, name } = this._role;
        // The speaker and his line travel as one string with & between the parts, as in
        // icon&name&1&line. The line is drawn at random from the list for this outcome.
        DialogFrame.instance.createOne([dialogIcon, name, 1, ArrayUtils.randomOne(lines)].join("&"), then, this);
    }
}
