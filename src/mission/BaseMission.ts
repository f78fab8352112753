/*
 * Fights one campaign mission from the data in its `MissionVO`. `overInit` turns the mission's
 * tables into waves, stars, events and buildings, of which all but the waves may be absent and
 * stay null. A victory takes two steps: `handleWin` grants the rewards and keeps the outcome in
 * `_won`, and `confirmWin` shows it, so the second relies on the first.
 */
import type { BattleParam } from "../battle/BattleParam";
import { AutoGather_Mission_Manager } from "../battle/gather/AutoGather_Mission_Manager";
import { GatherManager } from "../battle/gather/GatherManager";
import { Mission } from "../config/ids/Mission";
import { HonorGoal } from "../config/ids/Progress";
import { Setting } from "../config/ids/Setting";
import type { GameEvent } from "../core/EventManager";
import { MissionProxy } from "../model/campaign/MissionProxy";
import type { MissionVO } from "../model/campaign/MissionVO";
import type { Victory } from "../model/campaign/winStage";
import { HonorProxy } from "../model/task/HonorProxy";
import { AMission } from "./AMission";
import { MissionBuildHandler } from "./build/MissionBuildHandler";
import { loadField, showField } from "./stageField";
import { StarHandler } from "./star/StarHandler";
import { WinMissionPanel } from "./WinMissionPanel";
import { MissionEventHandler } from "./wave/MissionEventHandler";
import { MissionWaveHandler } from "./wave/MissionWaveHandler";

/** The fight for one mission of the campaign. */
export class BaseMission extends AMission<MissionVO> {
    declare wave: MissionWaveHandler;
    protected readonly _vo: MissionVO;
    protected _event: MissionEventHandler | null = null;
    protected _build: MissionBuildHandler | null = null;
    protected _win: WinMissionPanel | null = null;
    private _won!: Victory;

    static load = loadField;

    constructor(param: BattleParam<MissionVO>) {
        // Read from `param`, because `this` cannot be used before `super` returns.
        const { isLarge } = param.data;
        super(param, isLarge ? "BGM_BATTLE1" : "BGM_BATTLE0", isLarge ? 4 : 2);
        this._vo = param.data;
    }

    protected override overInit(): void {
        const { baseInfo, starFinish } = this._vo;
        GatherManager.instance.layout(baseInfo.gatherArr);
        this.use(AutoGather_Mission_Manager.instance);
        this.wave = new MissionWaveHandler();
        this.wave.initilize(this, baseInfo.attArr, baseInfo.waveArr);
        // Once all stars are won, `star` stays null. That one null hides the stars in the top bar
        // and the victory panel and keeps `winStage` from adding any.
        if (!starFinish) this.star = new StarHandler(baseInfo.starArr);
        if (baseInfo.eventArr) this._event = new MissionEventHandler(this, baseInfo.eventArr);
        if (baseInfo.buildArr) this._build = new MissionBuildHandler(this, baseInfo.buildArr);
        showField(this._vo);
        const { UI: ui } = this.main;
        ui.txtTitle.text = baseInfo.name;
        // The orders appear once the mission `ORDERS_OPEN` is complete; if no such mission is
        // found, they stay hidden.
        ui.groupOrder.visible = MissionProxy.instance.getVO(Mission.ORDERS_OPEN)?.isComplete ?? false;
        if (!this.star) ui.hideStars();
    }

    protected override overUpdate(): void {
        super.overUpdate();
        this.star?.update();
        this._event?.update();
    }

    protected override handleWin(): void {
        super.handleWin();
        HonorProxy.instance.addProcess(HonorGoal.BATTLE_WON);
        // Rewards are granted here and not when the panel opens, so they do not depend on the
        // player closing it.
        this._won = this.winStage(this._vo);
    }

    protected override confirmWin(): void {
        super.confirmWin();
        this._win = new WinMissionPanel(this);
        this._win.initilize(this._won);
        // Comes after `initilize`, which shows the panel and fills in experience and stars; the
        // drops are the part it leaves out.
        this._win.UI.showReward(this._dropArr);
    }

    protected override refreshOption(event: GameEvent<number>): void {
        super.refreshOption(event);
        // The base method handles every option event, while the waves are told only about their
        // own setting.
        if (event.data === Setting.QUICK_WAVES) this.wave.refreshOption();
    }

    override destroy(): void {
        super.destroy();
        this.star?.destroy();
        this._event?.destroy();
        this._build?.destroy();
        this._win?.destroy();
    }
}
