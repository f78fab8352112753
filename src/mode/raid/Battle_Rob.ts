/*
 * Runs a battle against raiders in a town, with enemies, waves and drops taken from one randomly
 * picked config entry. In overInit the gathering points are laid out, the entry's stats and waves
 * go to the wave handler, and a timer is started for the announcement. After a victory handleWin
 * clears the town's trouble and adds the drops, and confirmWin opens the reward panel.
 */
import type { BattleParam } from "../../battle/BattleParam";
import { AutoGather_Mission_Manager } from "../../battle/gather/AutoGather_Mission_Manager";
import { GatherManager } from "../../battle/gather/GatherManager";
import { ScrollManager } from "../../battle/manager/ScrollManager";
import { WinRewardPanel } from "../../battle/screen/WinRewardPanel";
import { ConfigGame } from "../../config/ConfigGame";
import { Lang } from "../../config/Lang";
import { Layers } from "../../core/Layers";
import { SoundManager } from "../../core/sound/SoundManager";
import { FixTimer } from "../../core/timer/FixTimer";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { AMission } from "../../mission/AMission";
import { loadField, showField } from "../../mission/stageField";
import type { MissionVO } from "../../model/campaign/MissionVO";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ModeText } from "../ModeText";
import { Rob_Wave_Handler } from "./Rob_Wave_Handler";

/** Seconds until the raiders are announced. */
const CALL = 1;

/** Raiders hold a town of the land: drives them out. */
export class Battle_Rob extends AMission<MissionVO> {
    private readonly _vo: MissionVO;
    /**
     * Picked once per battle, so that the waves in overInit and the reward in handleWin come from
     * the same entry.
     */
    private readonly _raid = ArrayUtils.randomOne(ConfigGame.instance.rob);
    private readonly _call = new FixTimer(2);
    private _win: WinRewardPanel | null = null;

    static load = loadField;

    constructor(param: BattleParam<MissionVO>) {
        super(param);
        this._vo = param.data;
    }

    protected override overInit(): void {
        const { attArr, waveArr } = this._raid;
        GatherManager.instance.layout(this._vo.baseInfo.gatherArr);
        this.use(AutoGather_Mission_Manager.instance);
        const wave = new Rob_Wave_Handler();
        wave.initilize(this, attArr, waveArr);
        this.wave = wave;
        showField(this._vo);
        this.main.UI.txtTitle.text = Lang.load(ModeText.CHASE_ROBBERS);
        this.main.UI.hideStars();
        this._call.start(CALL, this.announce, this);
    }

    private announce(): void {
        EffectManager.addPopImage("IMG_WORD_SZRQZ_png", Layers.hw, 0.8 * Layers.hh, Layers.topLayer, 1000, 0, 3);
        SoundManager.audio.play("AUDIO_WORD_SHOW");
    }

    protected override handleWin(): void {
        super.handleWin();
        ScrollManager.instance.handleWin(this._vo.isLarge);
        // The mission must have a town: the assertion is not checked at run time, and a null here
        // would throw before the reward is added.
        this._vo.townVO!.trouble.setv(0);
        // Added here, before confirmWin hands _dropArr to the panel.
        this.addDropReward(this._raid.dropInfo.countReward());
    }

    protected override confirmWin(): void {
        super.confirmWin();
        this._win = new WinRewardPanel(this.handleQuit, this);
        this._win.initilize(this._dropArr!);
    }

    override destroy(): void {
        super.destroy();
        this._call.destroy();
        // The panel exists only after a confirmed victory, so a battle left earlier has null here.
        this._win?.destroy();
    }
}
