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
import { MathUtils } from "../../core/utils/MathUtils";
import { Ink } from "../../engine/inks";
import { MissionProxy } from "../../model/campaign/MissionProxy";
import { GoodUtils } from "../../model/good/GoodUtils";
import { RewardUtils } from "../../model/good/RewardUtils";
import { RewardVO } from "../../model/good/RewardVO";
import { HeroProxy } from "../../model/hero/HeroProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ConfirmFrame } from "../../ui/frames/ConfirmFrame";
import { DialogFrame } from "../../ui/frames/DialogFrame";
import { LobbyText } from "../LobbyText";
import { BattleCaptureUI } from "./BattleCaptureUI";
import { HeroEntrancePanel } from "./HeroEntrancePanel";

const BRIBE = 0;
const ADVICE = 1;

/** One try to win a beaten general over: with gold or with words. */
export class BattleCapturePanel extends CenterPanel<BattleCaptureUI> {
    protected override readonly view = BattleCaptureUI;
    private _info!: MissionInforVO;
    private _role!: RoleInforVO;
    private _gift!: RewardVO;

    constructor(
        private readonly callback: () => void,
        private readonly owner: unknown = null,
    ) {
        super(true, 1, "UI_CAPTURE_BG_jpg");
    }

    initilize(mission: MissionInforVO): void {
        this._info = mission;
        this._role = row("role", this.terms[0]);
        this.show();
        this._ui.initilize(mission);
    }

    override onPanel({ nameType }: PanelEvent<BattleCaptureUI>): void {
        if (nameType === "btnBribe") this.handleBribe();
        else if (nameType === "btnAdvise") this.handleAdvise();
        else if (nameType === "btnFree") this.handleFree();
    }

    /** The gold is gone whether he comes or not. */
    handleBribe(): void {
        const [, price, chance] = this.terms;
        if (GoodUtils.checkUse(Good.GOLD, price)) void this.checkResult(BRIBE, chance);
    }

    handleAdvise(): void {
        void this.checkResult(ADVICE, this.terms[3]);
    }

    /** He stays, or leaves something to remember him by; all of it is saved before he speaks. */
    async checkResult(kind: number, percent: number): Promise<void> {
        const comes = MathUtils.checkOdds(percent);
        if (comes) HeroProxy.instance.addEmploy(this._role.id);
        else {
            this._gift = new RewardVO(row("hero", this._role.id).token.id, MathUtils.randomIntWithMax(5, 15));
            RewardUtils.addMulti([this._gift], false);
        }
        MissionProxy.instance.row(this._info.id).tryCaptive();
        await StoreProxy.instance.saveAwait();
        if (comes) this.say(Lang.DIALOG_CAPTURE_OK[kind], this.confirmSuccess);
        else this.say(Lang.DIALOG_CAPTURE_FAIL[kind], this.confirmFail);
    }

    confirmSuccess(): void {
        ConfirmFrame.instance.create(
            Lang.load(LobbyText.CAPTURED, Ink.good, this._role.name),
            this.handleFinish,
            this,
            false,
            "AUDIO_REWARD_FUNC",
        );
        new HeroEntrancePanel(this._role.id).show();
        EffectManager.addScreenColor(Ink.good);
    }

    /** Now he can only be let go. */
    confirmFail(): void {
        this._ui.is_open_release = true;
        this._ui.refreshBtn();
        EffectManager.addScreenColor(Ink.bad, 500, "AUDIO_FAIL");
        SoundManager.audio.play("AUDIO_FAIL");
    }

    handleFree(): void {
        if (this._ui.is_open_release) this.say(Lang.DIALOG_CAPTURE_FREE, this.confirmFree);
        else EffectManager.addPopLang(LobbyText.CAPTURE_TRY_FIRST);
    }

    confirmFree(): void {
        const { baseInfo, amount } = this._gift;
        const gift = Lang.load(CommonText.RECEIVED, null, `${baseInfo.name}×${amount}`);
        const text = `${Lang.load(LobbyText.CAPTIVE_RELEASED, Ink.good, this._role.name)}<br>（${gift}）`;
        ConfirmFrame.instance.create(text, this.handleFinish, this, false, "AUDIO_STAR");
        EffectManager.addScreenColor(Ink.plain);
    }

    handleFinish(): void {
        this.close();
        this.callback.call(this.owner);
    }

    /** His role, the price of a bribe, and the chances of bribe and advice in percent. */
    private get terms(): number[] {
        return this._info.captureArr!.map(({ v }) => v);
    }

    private say(lines: string[], then: () => void): void {
        const { dialogIcon, name } = this._role;
        DialogFrame.instance.createOne([dialogIcon, name, 1, ArrayUtils.randomOne(lines)].join("&"), then, this);
    }
}
